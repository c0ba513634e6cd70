import type { Language } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';

/** The number on the bell; empty when there is nothing to say. */
export const formatUnreadCount = (count: unknown, language: Language) => {
  const unread = Math.floor(Number(count));
  if (!Number.isFinite(unread) || unread <= 0) return '';
  return writeDigits(unread > 99 ? '99+' : unread, language);
};
