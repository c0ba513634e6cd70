import { EMPTY_PROFILE, ProfileModel } from './models';

test.each([
  ['nothing', null, {}],
  ['a text', 'profile', {}],
  ['one id as text', { user_id: '12' }, { id: 12, user_id: 12 }],
  [
    'fields of other kinds',
    { id: 12, display_name: {}, phone_no: [], email_verified: 'yes', avatar: 'https://a.test', urls: [] },
    { id: 12, user_id: 12 },
  ],
  [
    'a picture of one size',
    { id: 12, avatar: { s64: 'https://a.test', s128: 5 } },
    { id: 12, user_id: 12, avatar: { ...EMPTY_PROFILE.avatar, s64: 'https://a.test' } },
  ],
])('a profile from %s has every field', (_what, reply, fields) => {
  expect(ProfileModel(reply)).toEqual({ ...EMPTY_PROFILE, ...fields });
});
