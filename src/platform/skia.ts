/** The drawing library is part of the app on phones. */
export const loadSkia = async () => {};
