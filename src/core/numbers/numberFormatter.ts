import { cleanNumberText, getMagnitude, readDecimal } from './decimal';
import { toPersianDigits } from './digitText';
import { convertENotationToRegularNumber, isENotation } from './eNotation';
import { type Precision, getPrecisionRule } from './precisionRules';
import { reducePrecision } from './reducePrecision';
import { formatTypedNumber } from './typedNumber';
import { type AmountTemplate, type NumberLanguage, getFullSuffix, getSuffix } from './units';

export type NumberFormatOptions = {
  language?: NumberLanguage;
  /** "irt" is Toman, "irr" Rial, "liveformat" an amount while it is typed */
  template?: AmountTemplate | 'liveformat';
  precision?: Precision;
  outputFormat?: 'plain' | 'html' | 'markdown';
  prefix?: string;
  postfix?: string;
  /** the element (html) or the text (markdown) around the prefix */
  prefixMarker?: string;
  postfixMarker?: string;
  thousandSeparator?: string;
  decimalSeparator?: string;
};

export type FormattedNumber = {
  /** the whole text: sign, prefix, number, postfix */
  value?: string;
  prefix?: string;
  postfix?: string;
  sign?: string;
  wholeNumber?: string;
  /** in Persian: the postfix with the long unit words */
  fullPostfix?: string;
};

export type NumberValue = number | string | null | undefined;

const defaults: Required<NumberFormatOptions> = {
  language: 'en',
  template: 'number',
  precision: 'high',
  outputFormat: 'plain',
  prefix: '',
  postfix: '',
  prefixMarker: 'i',
  postfixMarker: 'i',
  thousandSeparator: ',',
  decimalSeparator: '.',
};

const separators = {
  en: { thousandSeparator: ',', decimalSeparator: '.' },
  fa: { thousandSeparator: '٬', decimalSeparator: '٫' },
};

const amountTemplates: string[] = ['number', 'usd', 'irt', 'irr', 'percent'];
const isAmountTemplate = (template: string): template is AmountTemplate => amountTemplates.includes(template);

const dropMissing = (options: NumberFormatOptions): NumberFormatOptions =>
  Object.fromEntries(Object.entries(options).filter(([, value]) => value !== undefined));

const reduceNumber = (text: string, precision: Precision, template: AmountTemplate) => {
  const plain = readDecimal(text);
  const isExponential = !plain && isENotation(text);
  const decimal =
    plain ?? readDecimal(cleanNumberText(isExponential ? convertENotationToRegularNumber(Number(text)) : text));
  if (!decimal) return undefined;
  const rule = getPrecisionRule(precision, getMagnitude(decimal), template === 'percent');
  const exponentialRule = isExponential && { ...rule, limit: Math.max(rule.limit, 20), rounds: false };
  return { sign: decimal.isNegative ? '-' : '', ...reducePrecision(decimal, exponentialRule || rule) };
};

/** Writes every price, amount, percentage and count of the app. Screens take theirs from formatters.ts. */
export class NumberFormatter {
  private options: Required<NumberFormatOptions>;

  constructor(options: NumberFormatOptions = {}) {
    this.options = { ...defaults, ...dropMissing(options) };
  }

  /** Takes the language with its own separators; the config's non-empty texts replace them. */
  setLanguage(language: NumberLanguage, config: NumberFormatOptions = {}) {
    const own = separators[language];
    if (!own) throw new Error(`Numbers have no language "${language}"`);
    this.options = {
      ...this.options,
      language,
      prefix: config.prefix || defaults.prefix,
      postfix: config.postfix || defaults.postfix,
      prefixMarker: config.prefixMarker || defaults.prefixMarker,
      postfixMarker: config.postfixMarker || defaults.postfixMarker,
      thousandSeparator: config.thousandSeparator || own.thousandSeparator,
      decimalSeparator: config.decimalSeparator || own.decimalSeparator,
    };
    return this;
  }

  setTemplate(template: Required<NumberFormatOptions>['template'], precision: Precision) {
    this.options = { ...this.options, template, precision };
    return this;
  }

  /** A value that holds no number gives a record without fields. */
  format(value: NumberValue): FormattedNumber {
    if (value === undefined || value === null || value === '') return {};
    const { language, precision, template } = this.options;
    if (template === 'liveformat') return formatTypedNumber(String(value), this.options);

    const amountTemplate = isAmountTemplate(template) ? template : 'number';
    const reduced = reduceNumber(String(value), precision, amountTemplate);
    if (!reduced) return {};
    const { sign, number, thousands } = reduced;
    const prefix = this.mark(
      this.options.prefix + (amountTemplate === 'usd' && language === 'en' ? '$' : ''),
      'prefix',
    );
    const postfix = this.mark(getSuffix(language, amountTemplate, thousands) + this.options.postfix, 'postfix');
    const text = this.separate(sign + prefix + number + postfix);
    if (language !== 'fa') return { value: text, prefix, postfix, sign, wholeNumber: number };

    const fullPostfix = this.mark(getFullSuffix(amountTemplate, thousands) + this.options.postfix, 'postfix');
    return {
      value: toPersianDigits(text),
      prefix,
      postfix: toPersianDigits(postfix),
      sign,
      wholeNumber: toPersianDigits(number),
      fullPostfix: toPersianDigits(fullPostfix),
    };
  }

  toJson(value: NumberValue): Omit<FormattedNumber, 'value'> {
    const { value: _, ...rest } = this.format(value);
    return rest;
  }

  toString(value: NumberValue) {
    return this.format(value).value ?? '';
  }

  toPlainString(value: NumberValue) {
    this.options.outputFormat = 'plain';
    return this.toString(value);
  }

  toHtmlString(value: NumberValue) {
    this.options.outputFormat = 'html';
    return this.toString(value);
  }

  toMdString(value: NumberValue) {
    this.options.outputFormat = 'markdown';
    return this.toString(value);
  }

  private mark(text: string, part: 'prefix' | 'postfix') {
    const { outputFormat } = this.options;
    if (outputFormat === 'plain' || !text) return text;
    const marker = this.options[`${part}Marker`];
    return outputFormat === 'html' ? `<${marker}>${text}</${marker}>` : marker + text + marker;
  }

  private separate(text: string) {
    const { thousandSeparator, decimalSeparator } = this.options;
    if (thousandSeparator === ',' && decimalSeparator === '.') return text;
    return text.replace(/[,.]/g, (separator) => (separator === ',' ? thousandSeparator : decimalSeparator));
  }
}
