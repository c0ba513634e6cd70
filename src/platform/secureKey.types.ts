/** Keys that the phone keeps outside the app's own files: the first one, and one for each further service. */
export type SecureKey = {
  /** Null when there is none or it is gone for good; throws when the keystore fails, for the moment or for ever. */
  get: (service?: string) => string | null;
  set: (key: string, service?: string) => void;
};
