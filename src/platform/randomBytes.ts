import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { uuid } from 'expo';

/** Up to 32 bytes. Hermes has no random source of its own, so they are drawn from the system's random UUIDs. */
export const randomBytes = (length: number) =>
  sha256(utf8ToBytes(uuid.v4() + uuid.v4() + uuid.v4())).subarray(0, length);
