/** How a page lies on the one that opened it. */
export const pagePresentation = 'card';
