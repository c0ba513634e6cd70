import type { Language } from '@/core/language/language';
import { toPersianDigits } from '@/core/numbers/digitText';

const fa = {
  checkedIn: 'جایزه روزانه دریافت شد',
  tooFewCoins: 'موجودی شما کافی نیست',
  bought: 'پاداش شما دریافت شد',
  codeCopied: 'کد تخفیف کپی شد',
  claimed: 'دریافت شده',
  claimable: 'آماده دریافت',
  reached: (days: number, needed: number) => toPersianDigits(`${days} روز از ${needed} روز`),
};

const en: typeof fa = {
  checkedIn: 'Daily coins received',
  tooFewCoins: 'You don’t have enough coins',
  bought: 'The reward is yours',
  codeCopied: 'Discount code copied',
  claimed: 'Claimed',
  claimable: 'Ready to claim',
  reached: (days, needed) => `${days} of ${needed} days`,
};

const texts = { fa, en };

export const getLoyaltyTexts = (language: Language) => texts[language];
