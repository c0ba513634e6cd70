type Replies = {
  /** As the server counts them; some may be gone, others may have come. */
  counted: number;
  loaded: number;
  hasOlder: boolean;
};

type Footer = { action: 'open' | 'close'; isOnly: boolean; rest: number };

/** What stands under a thread: a way to more replies, or back to the preview; nothing when neither would do anything. */
export const getThreadFooter = ({ counted, loaded, hasOlder }: Replies): Footer | undefined => {
  if (hasOlder && loaded < counted) {
    // the preview shows one
    return { action: 'open', isOnly: counted === 1, rest: counted - Math.max(loaded, 1) };
  }
  return loaded > 0 ? { action: 'close', isOnly: loaded === 1, rest: 0 } : undefined;
};
