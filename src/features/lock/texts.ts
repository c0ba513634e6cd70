import type { Language } from '@/core/language/language';

const fa = {
  withheld: 'فعلاً نمی‌توان پین‌کد را بررسی کرد. اپلیکیشن را ببندید و دوباره باز کنید.',
  stillWithheld: 'هنوز نمی‌توان پین‌کد را بررسی کرد',
  signOut:
    'اگر با بستن و باز کردن اپلیکیشن هم درست نشد، می‌توانید از حساب خود خارج شوید. قفل برداشته می‌شود و اطلاعات حساب از این گوشی پاک می‌شود؛ با ورود دوباره آن‌ها را پس می‌گیرید.',
  removeLock: 'اگر با بستن و باز کردن اپلیکیشن هم درست نشد، می‌توانید قفل را بردارید.',
  remove: 'برداشتن قفل',
  notKept: 'گوشی پین‌کد را ذخیره نکرد. قفل فقط تا بسته شدن اپلیکیشن می‌ماند.',
};

const en: typeof fa = {
  withheld: 'The pincode cannot be checked now. Close the app and open it again.',
  stillWithheld: 'The pincode still cannot be checked',
  signOut:
    'If closing and opening the app does not help, you can sign out. That removes the lock, and the data of your account from this phone. Sign in again to get them back.',
  removeLock: 'If closing and opening the app does not help, you can remove the lock.',
  remove: 'Remove the lock',
  notKept: 'Your phone did not store the pincode. The lock lasts only until the app is closed.',
};

const texts = { fa, en };

export const getLockTexts = (language: Language) => texts[language];
