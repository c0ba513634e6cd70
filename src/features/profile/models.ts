import { readFlag, readId, readRecord, readText } from '@/data/requests/readers';

/** The signed-in user. `user_id` is 0 while nobody is signed in. */
export type ProfileModel = ReturnType<typeof ProfileModel>;

export const ProfileModel = (value?: unknown) => {
  const source = readRecord(value);
  const avatar = readRecord(source.avatar);
  const urls = readRecord(source.urls);
  const id = readId(source.id);
  const userId = readId(source.user_id);
  return {
    id: id ?? userId ?? 0,
    user_id: userId ?? id ?? 0,
    user_login: readText(source.user_login),
    /** The name shown to others. */
    display_name: readText(source.display_name),
    first_name: readText(source.first_name),
    last_name: readText(source.last_name),
    /** The calling code, such as "+98". */
    country_code: readText(source.country_code),
    phone_no: readText(source.phone_no),
    user_email: readText(source.user_email),
    identity_verified: readFlag(source.identity_verified),
    email_verified: readFlag(source.email_verified),
    phone_verified: readFlag(source.phone_verified),
    identity_verified_on: readText(source.identity_verified_on),
    email_verified_on: readText(source.email_verified_on),
    phone_verified_on: readText(source.phone_verified_on),
    registered_on: readText(source.registered_on),
    modified_on: readText(source.modified_on),
    /** Picture addresses by size in pixels. */
    avatar: {
      s16: readText(avatar.s16),
      s32: readText(avatar.s32),
      s64: readText(avatar.s64),
      s128: readText(avatar.s128),
      s256: readText(avatar.s256),
    },
    urls: {
      user_url: readText(urls.user_url),
      instagram: readText(urls.instagram),
      telegram: readText(urls.telegram),
      twitter: readText(urls.twitter),
    },
  };
};

export const EMPTY_PROFILE = ProfileModel();
