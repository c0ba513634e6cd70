import { storage } from '@/core/storage/storage';

const KEY = 'former_push';

let ending: Promise<unknown> = Promise.resolve();

/** What the phone has to do about the push messages of a user who has gone. It may have to wait for the next start. */
export const formerPush = {
  /** With the sign-out, before the server has been told: it may never hear of it, and send on. */
  goesOn: () => void storage.set(KEY, 'goes on'),
  /** No more will come. Those that have come are still there. */
  hasStopped: () => void storage.set(KEY, 'stopped'),
  /** Somebody else has signed in. The server sends to them as soon as it knows. */
  isReplaced: () => {
    if (!storage.get(KEY)) storage.set(KEY, 'stopped');
  },
  /** While `work` tells the servers. */
  endsWith: (work: Promise<unknown>) => {
    ending = work;
  },
  /** Known once the servers have been told: until then they might take off the next user's messages. */
  read: async () => {
    await ending;
    return storage.get(KEY);
  },
  forget: () => storage.remove(KEY),
};
