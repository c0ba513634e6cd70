import { createTrustedPageTest } from './authorization';

it.each([
  ['https://hub.qevlora.app/t/5', true],
  ['HTTPS://Hub.QEVLORA.app', true],
  ['https://qevlora.app:8443/t/5', true],
  ['https://qevlora.app:443', true],
  ['http://hub.qevlora.app/t/5', false],
  ['https://qevlora.app:x@evil.example/', false],
  ['https://qevlora.app:443@evil.example/', false],
  ['https://qevlora.app@evil.example/', false],
  ['https://evil.example/https://qevlora.app/', false],
  ['https://evil.example\\.qevlora.app/', false],
  ['https://evil.example#.qevlora.app/', false],
  ['https://qevlora.app.evil.example/', false],
  ['https://notqevlora.app/', false],
  ['https://qevlora.app?next=1', false],
  [' https://qevlora.app/', false],
])('%s learns who is signed in: %s', (address, isTrusted) => {
  expect(createTrustedPageTest('https://www.qevlora.app')(address)).toBe(isTrusted);
});

it('trusts no page while the app has no secure site', () => {
  expect(createTrustedPageTest('http://localhost:8090')('http://localhost:8090/t/5')).toBe(false);
});
