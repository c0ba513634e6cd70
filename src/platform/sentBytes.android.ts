/** React Native counts each byte twice there: with its block, and alone. */
export const getSentBytes = (reported: number) => reported / 2;
