/** The browser keeps those of other sites to itself. */
export const clearWebCookies = () => {};
