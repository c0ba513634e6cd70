import type { Language } from '@/core/language/language';
import { outOf } from '@/core/language/outOf';

const fa = {
  comment: 'ثبت نظر',
  commentHint: 'نظرتان را با بقیه به اشتراک بگذارید',
  yourComment: 'نظر شما',
  commented: 'نظر شما با موفقیت ثبت شد',
  maybeCommented: 'معلوم نشد که نظر شما ثبت شد یا نه. اگر دوباره بفرستید، شاید دو بار ثبت شود.',
  ended: 'این استوری به پایان رسیده است.',
  isNew: 'جدید',
  next: 'استوری بعدی',
  back: 'استوری قبلی',
  place: (story: number, count: number) => outOf(story, count, 'fa'),
};

const en: typeof fa = {
  comment: 'Add a comment',
  commentHint: 'Share your thoughts',
  yourComment: 'Your comment',
  commented: 'Your comment was posted',
  maybeCommented: 'We could not find out whether your comment was posted. If you send it again, it may appear twice.',
  ended: 'This story has ended.',
  isNew: 'New',
  next: 'Next story',
  back: 'Previous story',
  place: (story, count) => outOf(story, count, 'en'),
};

const texts = { fa, en };

export const getStoryTexts = (language: Language) => texts[language];
