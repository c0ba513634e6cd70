/** The hub speaks Persian, whatever the language of the app. */
export const hubTexts = {
  follow: 'دنبال کردن',
  followed: 'دنبال کردن با موفقیت انجام شد',
  unfollowed: 'لغو دنبال کردن با موفقیت انجام شد',
};
