import type { TranslationTable } from '@/core/language/en';
import type { Language } from '@/core/language/language';
import { defaultFormatters, getNumberFormatter } from '@/core/numbers/formatters';
import { stripTomanUnit } from '@/core/numbers/toman';

import type { BasePriceId, ChartPath, ChartPoint } from './models';

type Reader = { basePriceIndex: BasePriceId; language: Language; category?: string };

const writeMark = (point: ChartPoint, { basePriceIndex, language, category }: Reader, isExact = false) => {
  if (category) return isExact ? point.exactValueY : point.valueY;
  if (basePriceIndex === 3) return point.btcChange;
  const exact = isExact && ({ precision: 'high' } as const);
  if (basePriceIndex === 1) return defaultFormatters.format(point.usdPriceNumber || '0', 'usd', { ...exact });
  const toman = point.tomanPriceNumber;
  // "118 thousand" may be the highest and the lowest price of a day
  const precision = toman < 1e6 ? 'auto' : 'medium';
  const template = language === 'fa' ? 'irt' : 'number';
  return getNumberFormatter({ language, template, precision, ...exact }).toPlainString(toman || '0');
};

/** What a mark on the line says, with all its digits where the other one would read the same. */
export const getMarkText = (point: ChartPoint, other: ChartPoint | undefined, reader: Reader) => {
  const text = writeMark(point, reader);
  const isAlike = other !== undefined && other !== point && writeMark(other, reader) === text;
  return isAlike ? writeMark(point, reader, true) : text;
};

/** The same for who can't see them: "Highest $69,636, Lowest $67,568". */
export const describeMarks = (
  { maxObj, minObj, basePriceIndex }: ChartPath,
  { texts, ...reader }: Omit<Reader, 'basePriceIndex'> & { texts: TranslationTable },
) => {
  if (!maxObj || !minObj) return '';
  const describe = (label: string, point: ChartPoint, other: ChartPoint) => {
    const text = getMarkText(point, other, { ...reader, basePriceIndex });
    return `${label} ${basePriceIndex === 2 && !reader.category ? `${stripTomanUnit(text)} ${texts.toman}` : text}`;
  };
  return `${describe(texts.chart_highest, maxObj, minObj)}, ${describe(texts.chart_lowest, minObj, maxObj)}`;
};
