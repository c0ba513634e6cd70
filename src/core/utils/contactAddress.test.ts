import { checkSignInAddress } from './contactAddress';

it.each([
  ['', { error: 'fill_field' }],
  ['09121234567', { kind: 'mobile' }],
  ['+989121234567', { error: 'wrong_number' }],
  ['0912123456', { error: 'wrong_number' }],
  ['02112345678', { error: 'wrong_number' }],
  ['sara.k+app@mail.example.ir', { kind: 'email' }],
  ['sara@example', { error: 'wrong_email' }],
  ['سارا@example.com', { error: 'wrong_email' }],
  ['0912', { error: 'wrong_email' }],
])('judges the address "%s"', (text, verdict) => {
  expect(checkSignInAddress(text)).toEqual(verdict);
});
