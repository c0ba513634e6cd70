/** What the phone tells about itself. Texts are empty, and the memory null, where the platform keeps them secret. */
export type DeviceFacts = {
  appVersion: () => string;
  systemName: () => string;
  systemVersion: () => string;
  uniqueId: () => Promise<string>;
  name: () => Promise<string>;
  /** In bytes. */
  totalMemory: () => number | null;
};
