export type PasswordForm = { current?: string; next?: string; repeated?: string };

/** Names of texts, for the field that is to be mended. */
export type PasswordErrors = { [Field in keyof PasswordForm]?: 'fill_field' | 'pass8' | 'pass_equal' };

const SHORTEST = 8;

/** What is wrong with the fields. One that was never edited is undefined. */
export const checkPasswordForm = ({ current, next, repeated }: PasswordForm): PasswordErrors => {
  const errors: PasswordErrors = {
    ...(!current && { current: 'fill_field' }),
    ...(!next && { next: 'fill_field' }),
    ...(!repeated && { repeated: 'fill_field' }),
  };
  if (next !== undefined && next.length < SHORTEST) return { ...errors, next: 'pass8' };
  return next === repeated ? errors : { ...errors, next: 'pass_equal', repeated: 'pass_equal' };
};
