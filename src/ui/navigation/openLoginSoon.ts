import { navigate } from './navigation';

/** Long enough for a press to be seen, or a sheet to begin to close. */
const DELAY_MS = 400;

/** For a press that only somebody who is signed in can make. */
export const openLoginSoon = () => void setTimeout(() => navigate('Login'), DELAY_MS);
