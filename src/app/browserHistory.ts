/** Phones have a back button of their own. */
export const browserHistory = undefined;
