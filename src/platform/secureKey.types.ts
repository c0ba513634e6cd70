/** One key that the phone keeps outside the app's own files. */
export type SecureKey = {
  /** Null when there is none or it is gone for good; throws when the keystore fails for the moment. */
  get: () => string | null;
  set: (key: string) => void;
};
