import type { Language } from '@/core/language/language';
import { changeEnToFaNumber } from '@/core/numbers/digits';

/** The number on the bell; empty when there is nothing to say. */
export const formatUnreadCount = (count: unknown, language: Language) => {
  const unread = Math.floor(Number(count));
  if (!Number.isFinite(unread) || unread <= 0) return '';
  const text = unread > 99 ? '99+' : String(unread);
  return language === 'fa' ? changeEnToFaNumber(text) : text;
};
