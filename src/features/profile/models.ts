const noAvatar = { s16: '', s32: '', s64: '', s128: '', s256: '' };
const noUrls = { user_url: '', instagram: '', telegram: '', twitter: '' };

/** The signed-in user. `user_id` is 0 while nobody is signed in. */
export type ProfileModel = {
  id: number;
  user_id: number;
  user_login: string;
  /** The name shown to others. */
  display_name: string;
  first_name: string;
  last_name: string;
  /** The calling code, such as "+98". */
  country_code: string;
  phone_no: string;
  user_email: string;
  identity_verified: boolean;
  email_verified: boolean;
  phone_verified: boolean;
  identity_verified_on: string;
  email_verified_on: string;
  phone_verified_on: string;
  registered_on: string;
  modified_on: string;
  /** Picture addresses by size in pixels. */
  avatar: Partial<typeof noAvatar>;
  urls: Partial<typeof noUrls>;
};

export type ProfileSource = { [Field in keyof ProfileModel]?: ProfileModel[Field] | null };

export const ProfileModel = (source: ProfileSource = {}): ProfileModel => ({
  id: source.id || source.user_id || 0,
  user_id: source.user_id || source.id || 0,
  user_login: source.user_login || '',
  display_name: source.display_name || '',
  first_name: source.first_name || '',
  last_name: source.last_name || '',
  country_code: source.country_code || '',
  phone_no: source.phone_no || '',
  user_email: source.user_email || '',
  identity_verified: source.identity_verified || false,
  email_verified: source.email_verified || false,
  phone_verified: source.phone_verified || false,
  identity_verified_on: source.identity_verified_on || '',
  email_verified_on: source.email_verified_on || '',
  phone_verified_on: source.phone_verified_on || '',
  registered_on: source.registered_on || '',
  modified_on: source.modified_on || '',
  avatar: source.avatar || noAvatar,
  urls: source.urls || noUrls,
});

export const EMPTY_PROFILE = ProfileModel();
