/** Topics are written in Persian, whatever the language of the app. */
export const composerTexts = {
  review: 'بررسی و انتشار',
  preview: 'بررسی انتشار',
  title: 'عنوان',
  text: 'موضوع',
  category: 'دسته‌بندی موضوع',
  publish: 'انتشار',
  waitingForPictures: 'پس از آپلود تصویرها منتشر می‌شود',
  cancel: 'انصراف',
  tooManyPictures: 'بیشتر از ۳ تا عکس نمیشه',
  tryAgain: 'مجدد تلاش نمایید',
  published: 'با موفقیت ثبت شد',
  formerPublished: 'نسخه پیشین این متن منتشر شده است. با «انتشار» دوباره، این نسخه هم موضوعی جدا می‌شود.',
};
