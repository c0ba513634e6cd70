import { render } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import { openUrl } from './linking';
import { WebPage } from './WebPage';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));
jest.mock('./linking', () => ({ openUrl: jest.fn(async () => {}) }));

const site = 'https://site.example/page';
const localBackend = 'http://localhost:8090/page';

it.each([
  ['another page', site, { url: 'https://other.example' }, true],
  ['an unencrypted page, on Android', site, { url: 'http://other.example' }, false],
  ['an unencrypted page, on an iPhone', site, { url: 'http://other.example', isTopFrame: true }, false],
  ['an unencrypted frame', site, { url: 'http://other.example', isTopFrame: false }, true],
  ['an unencrypted page, from one of the app’s own', undefined, { url: 'http://other.example' }, false],
  ['the local back-end', localBackend, { url: 'http://localhost:8090/' }, true],
  ['another app', site, { url: 'tg://resolve?domain=example' }, false],
])('%s stays in the page or opens outside, and then nobody waits for it', async (_what, uri, request, stays) => {
  const onLoadEnd = jest.fn();
  jest.mocked(openUrl).mockClear();
  await render(<WebPage uri={uri} onLoadEnd={onLoadEnd} />);
  const { onShouldStartLoadWithRequest } = jest.mocked(WebView).mock.lastCall![0];
  expect(onShouldStartLoadWithRequest!(request as never)).toBe(stays);
  expect(jest.mocked(openUrl).mock.calls).toEqual(stays ? [] : [[request.url]]);
  expect(onLoadEnd).toHaveBeenCalledTimes(stays ? 0 : 1);
});
