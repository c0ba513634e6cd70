/*
 * Turns a number, or a text holding one, into its written form with sign, prefix, digits and
 * postfix. The options are prepared once into affixes and a rewriting function; each value is then
 * read as a decimal, reduced by a precision rule and put together from those parts. `format` gives
 * the parts as a record, `toString` only the text. Amounts still being typed take another path,
 * through `formatTypedNumber`. Setters and output methods change the instance itself, so an
 * instance that is shared must not be reconfigured by one of its users.
 */
import { cleanNumberText, getMagnitude, readDecimal } from './decimal';
import { toPersianDigits } from './digitText';
import { convertENotationToRegularNumber, isENotation } from './eNotation';
import { getPrecisionRule, type Precision } from './precisionRules';
import { type ReducedNumber, reducePrecision } from './reducePrecision';
import { formatTypedNumber } from './typedNumber';
import { type AmountTemplate, getAffixes, type NumberLanguage } from './units';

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
  /**
   * Both separators also replace commas and points inside the prefix and postfix, not just in the
   * number.
   */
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

/**
 * Cache keys in formatters.ts are built from these names, in this order. An option missing from
 * the defaults would be left out of the key, and formatters that differ only in it would be mixed
 * up; `Required` makes the compiler ask for it.
 */
export const optionNames = Object.keys(defaults) as (keyof NumberFormatOptions)[];

const separators = {
  en: { thousandSeparator: ',', decimalSeparator: '.' },
  fa: { thousandSeparator: '٬', decimalSeparator: '٫' },
};

const amountTemplates: string[] = ['number', 'usd', 'irt', 'irr', 'percent'];
const isAmountTemplate = (template: string): template is AmountTemplate => amountTemplates.includes(template);

/**
 * An option given as undefined would otherwise overwrite its default when the two are spread
 * together.
 */
const dropMissing = (options: NumberFormatOptions): NumberFormatOptions =>
  Object.fromEntries(Object.entries(options).filter(([, value]) => value !== undefined));

/**
 * Zero is a value and must not end up here.
 */
const isMissing = (value: NumberValue) => value === undefined || value === null || value === '';

/** Undefined when the text holds no number. */
const reduceNumber = (text: string, precision: Precision, isPercent: boolean) => {
  // Text that already is a plain decimal skips the slower cleaning below.
  const plain = readDecimal(text);
  if (plain) return reducePrecision(plain, getPrecisionRule(precision, getMagnitude(plain), isPercent));

  // Tested on the text as it came, since the converted one no longer shows its exponent.
  const isExponential = isENotation(text);
  const decimal = readDecimal(cleanNumberText(isExponential ? convertENotationToRegularNumber(Number(text)) : text));
  if (!decimal) return undefined;
  const rule = getPrecisionRule(precision, getMagnitude(decimal), isPercent);
  // Numbers with an exponent are not rounded and get a limit of at least 20, so the digits of very
  // small ones survive: 1.5e-7 is still 0.0₆15 in dollars.
  const exponentialRule = { ...rule, limit: Math.max(rule.limit, 20), rounds: false };
  return reducePrecision(decimal, isExponential ? exponentialRule : rule);
};

const createRewriter = ({ language, thousandSeparator, decimalSeparator }: Required<NumberFormatOptions>) => {
  // With the default separators there is nothing to replace, so no time goes into a pattern for
  // every price. Otherwise both signs are handled in one pass, because a second pass would also
  // change what the first had written.
  const separate =
    thousandSeparator === ',' && decimalSeparator === '.'
      ? undefined
      : (text: string) =>
          text.replace(/[,.]/g, (separator) => (separator === ',' ? thousandSeparator : decimalSeparator));
  if (language !== 'fa') return separate;
  return separate ? (text: string) => toPersianDigits(separate(text)) : toPersianDigits;
};

/** All that depends on the options alone is worked out here, once, and not for every price. */
const prepare = (options: Required<NumberFormatOptions>) => {
  // "liveformat" has no affixes of its own and is prepared like a plain number; `format` turns to
  // the typed path before any of this is used.
  const template = isAmountTemplate(options.template) ? options.template : 'number';
  const affixes = getAffixes(template, options);
  const rewrite = createRewriter(options) ?? ((text: string) => text);
  return {
    isPercent: template === 'percent',
    affixes,
    rewrite,
    prefix: rewrite(affixes.prefix),
    postfixes: affixes.postfixes.map(rewrite),
  };
};

/** Writes every price, amount, percentage and count of the app. Screens take theirs from formatters.ts. */
export class NumberFormatter {
  /**
   * The two fields belong together: `prepared` is worked out from `options`, so after construction
   * both are replaced only in `change`.
   */
  private options: Required<NumberFormatOptions>;
  private prepared: ReturnType<typeof prepare>;

  constructor(options: NumberFormatOptions = {}) {
    this.options = { ...defaults, ...dropMissing(options) };
    this.prepared = prepare(this.options);
  }

  /** Takes the language with its own separators; the config's non-empty texts replace them. */
  setLanguage(language: NumberLanguage, config: NumberFormatOptions = {}) {
    // The type rules out other languages, but a value from untyped data could still arrive, and
    // without the check it would fail further down with a less helpful error.
    const own = separators[language];
    if (!own) throw new Error(`Numbers have no language "${language}"`);
    // Texts that the config leaves out or empty go back to their defaults, so a prefix set earlier
    // does not survive a change of language.
    return this.change({
      language,
      prefix: config.prefix || defaults.prefix,
      postfix: config.postfix || defaults.postfix,
      prefixMarker: config.prefixMarker || defaults.prefixMarker,
      postfixMarker: config.postfixMarker || defaults.postfixMarker,
      thousandSeparator: config.thousandSeparator || own.thousandSeparator,
      decimalSeparator: config.decimalSeparator || own.decimalSeparator,
    });
  }

  setTemplate(template: Required<NumberFormatOptions>['template'], precision: Precision) {
    return this.change({ template, precision });
  }

  /** A value that holds no number gives a record without fields. */
  format(value: NumberValue): FormattedNumber {
    if (isMissing(value)) return {};
    // Has to come before the reduction, which would drop what is only half typed, such as the
    // point in "12.".
    if (this.options.template === 'liveformat') return formatTypedNumber(String(value), this.options);
    const reduced = reduceNumber(String(value), this.options.precision, this.prepared.isPercent);
    if (!reduced) return {};

    const { prefix, postfixes, fullPostfixes } = this.prepared.affixes;
    const { sign, number, thousands } = reduced;
    // `thousands` is the place of the unit word in the list, so the short and the long postfix are
    // picked by the same index.
    const postfix = postfixes[thousands] ?? '';
    const text = this.write(reduced);
    // Only `value` has the chosen separators; the single fields keep "," and "." in their numbers.
    // English has no long unit words and returns without `fullPostfix`.
    if (this.options.language !== 'fa') return { value: text, prefix, postfix, sign, wholeNumber: number };
    return {
      value: text,
      prefix,
      postfix: toPersianDigits(postfix),
      sign,
      wholeNumber: toPersianDigits(number),
      fullPostfix: toPersianDigits(fullPostfixes[thousands] ?? ''),
    };
  }

  toJson(value: NumberValue): Omit<FormattedNumber, 'value'> {
    const { value: _, ...rest } = this.format(value);
    return rest;
  }

  toString(value: NumberValue) {
    if (isMissing(value)) return '';
    if (this.options.template === 'liveformat') return this.format(value).value ?? '';
    // Writes the text directly, without building the record that `format` returns.
    const reduced = reduceNumber(`${value}`, this.options.precision, this.prepared.isPercent);
    return reduced ? this.write(reduced) : '';
  }

  toPlainString(value: NumberValue) {
    // The output stays switched afterwards, so a later plain `toString` on this instance writes in
    // the form used last.
    return this.useOutput('plain').toString(value);
  }

  toHtmlString(value: NumberValue) {
    return this.useOutput('html').toString(value);
  }

  toMdString(value: NumberValue) {
    return this.useOutput('markdown').toString(value);
  }

  private write({ sign, number, thousands }: ReducedNumber) {
    const { prefix, postfixes, rewrite } = this.prepared;
    // The sign goes before the prefix, as in "-$1,234.5". Prefix and postfix were rewritten in
    // `prepare`, so only the number is left to do.
    return sign + prefix + rewrite(number) + postfixes[thousands];
  }

  private useOutput(outputFormat: Required<NumberFormatOptions>['outputFormat']) {
    // Staying with the same output returns at once; otherwise each call would prepare all the
    // affixes again.
    return outputFormat === this.options.outputFormat ? this : this.change({ outputFormat });
  }

  private change(options: Partial<Required<NumberFormatOptions>>) {
    // A new object is built, so options handed out earlier are not altered, and it has to be in
    // place before `prepare` reads it.
    this.options = { ...this.options, ...options };
    this.prepared = prepare(this.options);
    return this;
  }
}
