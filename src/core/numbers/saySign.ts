/** For a screen reader: a loss with the minus that on screen only its colour tells. */
export const saySign = (text: string | undefined, value = 0) =>
  text && value < 0 && !/[-−]/.test(text) && /[1-9۱-۹]/.test(text) ? `−${text}` : text;
