export type Buttons = 'light' | 'dark';

/** Only Android has buttons under the page. */
export const setNavigationButtons = (_buttons: Buttons) => {};
