import type { Language } from '@/core/language/language';

type Names = { label: string; months: string[] };

const list = (names: string) => names.split(' ');

/** By calendar, then by the language they are written in. */
export const calendarNames: Record<'persian' | 'gregory', Record<Language, Names>> = {
  persian: {
    fa: { label: 'شمسی', months: list('فروردین اردیبهشت خرداد تیر مرداد شهریور مهر آبان آذر دی بهمن اسفند') },
    en: {
      label: 'Persian',
      months: list('Farvardin Ordibehesht Khordad Tir Mordad Shahrivar Mehr Aban Azar Dey Bahman Esfand'),
    },
  },
  gregory: {
    fa: { label: 'میلادی', months: list('ژانویه فوریه مارس آوریل مه ژوئن ژوئیه اوت سپتامبر اکتبر نوامبر دسامبر') },
    en: {
      label: 'Gregorian',
      months: list('January February March April May June July August September October November December'),
    },
  },
};

/** In the order of each language's week. */
export const weekdays: Record<Language, string[]> = {
  fa: list('ش ی د س چ پ ج'),
  en: list('Su Mo Tu We Th Fr Sa'),
};

export const calendarTexts: Record<Language, { previous: string; next: string; otherCalendar: string }> = {
  fa: { previous: 'ماه قبل', next: 'ماه بعد', otherCalendar: 'این سال میلادی است؛ سال شمسی را وارد کنید' },
  en: {
    previous: 'Previous month',
    next: 'Next month',
    otherCalendar: 'This is a Persian year: enter the Gregorian one',
  },
};
