/** Whether a web view can keep its cookies to itself. On Android it would load without a cache for that. */
export const hasOwnCookies = false;
