/** How much of a body has gone, from what the phone's network reports. */
export const getSentBytes = (reported: number) => reported;
