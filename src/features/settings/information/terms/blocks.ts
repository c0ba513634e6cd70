/** A piece of the terms, in the order in which it is read. */
export type Block = { heading: string } | { text: string } | { list: string[] };
