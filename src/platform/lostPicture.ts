import type { Picture } from './imagePicker';

/** The photo taken since then, when the phone had ended the app meanwhile. Only Android does that. */
export const findLostPicture = async (_since: number): Promise<Picture | undefined> => undefined;
