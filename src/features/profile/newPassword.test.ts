import { checkPasswordForm, type PasswordForm } from './newPassword';

const fill = 'fill_field';

it.each<[string, PasswordForm, object]>([
  ['untouched fields', {}, { current: fill, next: fill, repeated: fill }],
  ['7 characters', { current: 'old', next: '1234567', repeated: '1' }, { next: 'pass8' }],
  ['a new password that was erased', { current: 'old', next: '', repeated: '1' }, { next: 'pass8' }],
  ['only the repetition', { current: 'old', repeated: '12345678' }, { next: 'pass_equal', repeated: 'pass_equal' }],
  ['8 equal characters', { current: 'old', next: '12345678', repeated: '12345678' }, {}],
])('judges %s', (_what, form, errors) => {
  expect(checkPasswordForm(form)).toEqual(errors);
});
