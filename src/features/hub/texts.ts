/** The hub speaks Persian, whatever the language of the app. */
export const hubTexts = {
  follow: 'دنبال کردن',
  followed: 'دنبال کردن با موفقیت انجام شد',
  unfollowed: 'لغو دنبال کردن با موفقیت انجام شد',
  hotFeed: 'مطالب ترند',
  myFeed: 'برای شما',
  coverTitle: 'اولین قدم برای ساخت صفحه‌ی شخصی شما!',
  coverText: 'با دنبال کردن افراد، محتوای مرتبط با علایقت رو اینجا ببین.',
  openHotFeed: 'مشاهده مطالب ترند',
  newTopicPage: 'ایجاد موضوع در هاب',
};
