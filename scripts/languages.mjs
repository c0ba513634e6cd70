/** Letters and signs that only Persian texts have; digits are written by functions. */
const persian = /[\u0621-\u064A\u067E-\u06CC،؛؟]/;

/** Where records have a text in Persian, and where in English. What begins with "fa_" is named for its readers. */
const englishKeys = { fa: 'en', title: 'title_en' };

const keyOf = (property) => property.key?.name ?? property.key?.value;

const isEnglish = (node) => node?.type === 'Literal' && /[a-z]{2}/i.test(node.value) && !persian.test(node.value);

/** Whether the English text stands right beside it: `isPersian ? 'تومان' : 'toman'`, `entry('Price', 'قیمت')`. */
const hasEnglishBeside = (text) => {
  const { parent } = text;
  const list = parent.elements ?? parent.arguments;
  if (list) return isEnglish(list[list.indexOf(text) - 1]);
  if (parent.type === 'ConditionalExpression') return isEnglish(parent.alternate);
  // nobody reads what is only compared
  return parent.type === 'BinaryExpression' && parent.operator === '===';
};

/** Whether it belongs to the Persian half of a record: `{ fa: { send: 'ارسال' }, en: { send: 'Send' } }`. */
const isInPair = (node) => {
  if (!node.parent) return false;
  const key = node.type === 'Property' ? String(keyOf(node)) : '';
  const wanted = englishKeys[key];
  const hasEnglish = wanted && node.parent.properties.some((other) => keyOf(other) === wanted);
  return key.startsWith('fa_') || hasEnglish || isInPair(node.parent);
};

const persianHasEnglish = {
  create: (context) => {
    const check = (node, text) => {
      if (!persian.test(text)) return;
      if (hasEnglishBeside(node.type === 'TemplateElement' ? node.parent : node) || isInPair(node)) return;
      context.report({ node, message: 'English users would read this too: write it in both languages' });
    };
    return {
      Literal: (node) => typeof node.value === 'string' && check(node, node.value),
      TemplateElement: (node) => check(node, node.value.cooked),
      JSXText: (node) => check(node, node.value),
    };
  },
};

export default { meta: { name: 'languages' }, rules: { 'persian-has-english': persianHasEnglish } };
