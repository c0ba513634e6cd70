export const CODE_LENGTH = 5;

const exactCode = new RegExp(`(?<!\\d)\\d{${CODE_LENGTH}}(?!\\d)`);

/** The code in a text, which may be the whole message that brought it. A complete one takes no further digit. */
export const readCode = (text: string, former = '') => {
  const [code] = exactCode.exec(text) ?? [];
  const digits = text.replace(/\D/g, '');
  const isOneTooMany = former.length === CODE_LENGTH && digits.length === CODE_LENGTH + 1;
  return code ?? (isOneTooMany ? former : digits.slice(0, CODE_LENGTH));
};
