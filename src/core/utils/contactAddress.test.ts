import { checkSignInAddress, cleanAddress } from './contactAddress';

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

it.each([
  ['0912 000 0001', '09120000001'],
  ['0912-000-0001', '09120000001'],
  ['0912\u2011000–0001', '09120000001'],
  ['۰۹۱۲۰۰۰۰۰۰۱', '09120000001'],
  ['\u202a+98 912 000 0001\u202c', '09120000001'],
  ['+98 (0) 912 000 0001', '09120000001'],
  ['(+98) 912 000 0001', '09120000001'],
  ['98 912 000 0001', '09120000001'],
  ['912 000 0001', '09120000001'],
  ['0098 912 000 0001', '09120000001'],
  ['tel:+989120000001', '09120000001'],
  ['+1 (912) 000-0001', '+19120000001'],
  ['mailto:sara@example.com ', 'sara@example.com'],
  ['2020-sara@example.com', '2020-sara@example.com'],
  ['Sara 09120000001', 'Sara09120000001'],
])('reads the copied address "%s" as "%s"', (text, address) => {
  expect(cleanAddress(text)).toBe(address);
});
