import { dropMarks } from '@/core/language/keepOrder';

type DateTexts = { year?: string; month?: string; day?: string };

const wholeDate = /^(\d{4})[/.-](\d{1,2})[/.-](\d{1,2})$/;

/** The three date fields after an edit of one. A date that is pasted whole fills them all. */
export const typeDate = (texts: DateTexts, name: keyof DateTexts, typed: string, length: number): DateTexts => {
  const text = dropMarks(typed).replace(/\s/g, '');
  const [, year, month, day] = wholeDate.exec(text) ?? [];
  return year ? { year, month, day } : { ...texts, [name]: text.slice(0, length) };
};
