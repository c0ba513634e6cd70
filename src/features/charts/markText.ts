import type { TranslationTable } from '@/core/language/en';
import type { Language } from '@/core/language/language';
import { defaultFormatters, getNumberFormatter } from '@/core/numbers/formatters';
import { stripTomanUnit } from '@/core/numbers/toman';

import type { BasePriceId, ChartPath, ChartPoint } from './models';

/** What a mark on the line says. */
export const getMarkText = (point: ChartPoint, base: BasePriceId, language: Language, category?: string) => {
  if (category) return point.valueY;
  if (base === 3) return point.btcChange;
  if (base === 1) return defaultFormatters.format(point.usdPriceNumber || '0', 'usd');
  const toman = point.tomanPriceNumber;
  // "118 thousand" may be the highest and the lowest price of a day
  const precision = toman < 1e6 ? 'auto' : 'medium';
  const template = language === 'fa' ? 'irt' : 'number';
  return getNumberFormatter({ language, template, precision }).toPlainString(toman || '0');
};

type Reader = { texts: TranslationTable; language: Language; category?: string };

/** The same for who can't see them: "Highest $69,636, Lowest $67,568". */
export const describeMarks = ({ maxObj, minObj, basePriceIndex }: ChartPath, { texts, language, category }: Reader) => {
  const describe = (label: string, point: ChartPoint) => {
    const text = getMarkText(point, basePriceIndex, language, category);
    return `${label} ${basePriceIndex === 2 && !category ? `${stripTomanUnit(text)} ${texts.toman}` : text}`;
  };
  if (!maxObj || !minObj) return '';
  return `${describe(texts.chart_highest, maxObj)}, ${describe(texts.chart_lowest, minObj)}`;
};
