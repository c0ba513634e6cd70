import type { Rationale } from './permissions.types';

/** Only Android is asked beforehand: elsewhere the system asks by itself when the camera opens. */
export const askForCamera = async (_rationale: Rationale) => true;
