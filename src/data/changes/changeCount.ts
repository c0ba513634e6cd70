/** A figure that counts the user as well; a server may have counted nobody. */
export const changeCount = (count: number, isOneOfThem: boolean) => Math.max(0, count + (isOneOfThem ? 1 : -1));
