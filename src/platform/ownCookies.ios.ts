/** The app can't remove the cookies that web views share here. */
export const hasOwnCookies = true;
