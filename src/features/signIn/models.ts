import { readRecord, readText } from '@/data/requests/readers';

/** Whether the sign-in has made a new account: the service calls everything else "login". */
export const isNewUser = (reply: unknown) => !['', 'login'].includes(readText(readRecord(reply).action));
