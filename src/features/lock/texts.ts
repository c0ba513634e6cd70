import type { Language } from '@/core/language/language';

const fa = {
  withheld: 'گوشی فعلاً اجازه بررسی پین‌کد را نمی‌دهد. اپلیکیشن را کامل ببندید و دوباره باز کنید.',
  stillWithheld: 'گوشی هنوز اجازه بررسی پین‌کد را نمی‌دهد.',
  signOut:
    'اگر با بستن و باز کردن اپلیکیشن هم درست نشد، می‌توانید از حساب خود خارج شوید. قفل برداشته می‌شود و اطلاعات حساب از این گوشی پاک می‌شود؛ با ورود دوباره آن‌ها را پس می‌گیرید.',
  removeLock: 'اگر با بستن و باز کردن اپلیکیشن هم درست نشد، می‌توانید قفل را بردارید.',
  remove: 'برداشتن قفل',
  notKept: 'گوشی پین‌کد را ذخیره نکرد. قفل فقط تا بسته شدن اپلیکیشن می‌ماند.',
};

const en: typeof fa = {
  withheld: 'Your phone does not let the pincode be checked now. Close the app completely and open it again.',
  stillWithheld: 'Your phone still does not let the pincode be checked.',
  signOut:
    'If closing and opening the app does not help, you can sign out. That removes the lock, and the data of your account from this phone. Sign in again to get them back.',
  removeLock: 'If closing and opening the app does not help, you can remove the lock.',
  remove: 'Remove the lock',
  notKept: 'Your phone did not store the pincode. The lock lasts only until the app is closed.',
};

const texts = { fa, en };

export const getLockTexts = (language: Language) => texts[language];
