import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { clearHtmlCache } from './documentCache';
import { defaultHtmlTheme } from './look';
import { NativeHtml, type NativeHtmlProps } from './NativeHtml';

jest.mock('expo-image', () => ({ Image: 'Picture' }));

const site = 'https://site.example/';
const show = (html: string, props: Partial<NativeHtmlProps> = {}) =>
  render(<NativeHtml html={html} width={300} baseUrl={site} {...props} />);

/** The text of every paragraph, direction marks left out. */
const getTexts = () => {
  const read = (node: { children: unknown[] } | string): string =>
    typeof node === 'string' ? node : node.children.map((child) => read(child as string)).join('');
  return screen.container
    .queryAll((node) => node.type === 'Text' && node.parent?.type !== 'Text')
    .map((node) => read(node as { children: unknown[] }).replace(/[\u200E\u200F\u2066-\u2069]/g, ''));
};
const getPictures = () => screen.container.queryAll((node) => node.type === 'Picture');
const getStyle = (text: string | RegExp) => StyleSheet.flatten(screen.getByText(text).props.style);

test.each([
  ['one <b> two</b> <i>three </i>', ['one two three']],
  ['a<br>b<br><p><br></p><p> </p>', ['a\nb', '\n']],
  ['The <font color="red">price</font> of 10<sup>-۸</sup> is<p>H<sub>2</sub>O</p>', ['The price of 10⁻⁸ is', 'H₂O']],
  [
    '<ol start="5"><li>a<li value="10">b<li>c</ol><ul><li value="3">d</ul>',
    ['5.', 'a', '10.', 'b', '11.', 'c', '•', 'd'],
  ],
  [
    '<ul><br><ul><li>a</ul><li>b</li><ul><li>c</li></ul><br><li>d</li>e <b>f</b> <i>g</i></ul><ol><p>h</p><li>i</ol>',
    ['', '•', 'a', '•', 'b', '•', 'c', '•', 'd', 'e f g', '', 'h', '1.', 'i'],
  ],
  ['<table><caption>a</caption><tr>b<td>c</td></tr></table><dl>d<dt>e<dd>f</dl>', ['a', 'b', 'c', 'd', 'e', 'f']],
  ['<table><tr><td><ul><li>a</ul><td><ol><li><p>b</p><li><b>c</b></ol><td>d</table>', ['• a', '1. b', '2. c', 'd']],
  ['<p>in <st1:City>a</st1:City> b<o:p></o:p></p>', ['in a b']],
  ['<b>a<span style="display:block">b<i>c</i></span>d</b>', ['a', 'bc', 'd']],
  ['<div style="display:flex"><span>gold 1403</span><b>78,000</b></div>', ['gold 1403', '78,000']],
  ['<p style="display:flex"><b>gold 1403</b> <i>78,000</i></p>', ['gold 1403', '78,000']],
  ['<p style="display:flex">gold 1403<b>78,000</b><i>+2%</i></p>', ['gold 1403', '78,000', '+2%']],
  [
    '<p style="display:flex">The <b>price</b>, by <i>2</i>% («<a>up</a>»),\n<u></u> rose.',
    ['The price, by 2% («up»), rose.'],
  ],
  ['<p style="display:flex">“<b>BTC</b>-USDT” costs $<b>100</b>.</p>', ['“BTC-USDT” costs $100.']],
  ['<p style="display:flex">BTC<b>-2%</b></p>', ['BTC', '-2%']],
  ['<i style="display:inline-flex">$<b>10<sup>8</sup></b></i>', ['$10⁸']],
  ['<p style="display:flex;flex-direction:column">gold <b>78,000</b></p>', ['gold', '78,000']],
  [
    '<i style="display:inline-flex"><b>1403</b><b>78,000</b></i> <i style="display:inline-flex"><b>a</b></i>.',
    ['1403 78,000 a.'],
  ],
  ['10<span style="vertical-align:super">8</span>', ['10⁸']],
  [
    '<div><span style="display:table-cell">gold 1403</span><span style="display:table-cell">78</span></div>',
    ['gold 1403', '78'],
  ],
  ['<i style="display:inline-block;width:50%">a</i><i style="display:inline-block">b</i>c', ['a bc']],
  ['<ol reversed><li>a<li value="7">b<li>c</ol>', ['3.', 'a', '7.', 'b', '6.', 'c']],
  ['<pre>\na\n  b\n</pre>', ['a\n  b']],
  ['<constructor>a</constructor><toString>b</toString>', ['a', 'b']],
])('%s', async (html, texts) => {
  await show(html);
  expect(getTexts()).toEqual(texts);
});

test('only web addresses are links', async () => {
  const onLinkPress = jest.fn();
  await show(
    '<a href="/a" style="display:block">good</a> <a href="javascript:alert(1)">bad</a> <a href="mailto:a@b.example">mail</a>',
    {
      onLinkPress,
    },
  );
  expect(screen.getAllByRole('link')).toHaveLength(1);
  await fireEvent.press(screen.getByRole('link', { name: 'good' }));
  expect(onLinkPress).toHaveBeenCalledWith(`${site}a`);
});

test('a pressed picture shows itself, or opens the link around it', async () => {
  const [onLinkPress, onImagePress] = [jest.fn(), jest.fn()];
  await show('<img src="a.png" alt="plain"><a href="/b"><img src="b.png" alt="linked"></a>', {
    onLinkPress,
    onImagePress,
  });
  await fireEvent.press(screen.getByRole('button', { name: 'plain' }));
  await fireEvent.press(screen.getByRole('button', { name: 'linked' }));
  expect(onImagePress.mock.calls).toEqual([[`${site}a.png`]]);
  expect(onLinkPress.mock.calls).toEqual([[`${site}b`]]);
});

test('pictures give way to their description when they cannot be shown', async () => {
  await show('<img src="data:image/png;base64,AA" alt="embedded"><img src="a.png" alt="missing">');
  expect(getPictures()).toHaveLength(1);
  await fireEvent(getPictures()[0]!, 'error');
  expect(getTexts()).toEqual(['embedded', 'missing']);
});

test.each(['width="24px"', 'width="24"', 'style="width:24px" width="800"'])(
  'a picture of %s is small',
  async (size) => {
    await show(`<img src="a.png" ${size}>`);
    expect(getPictures()[0]!.parent!.props.style).toMatchObject({ maxWidth: 24 });
  },
);

test('another picture in the place of a failed one is shown', async () => {
  await show('<img src="a.png">');
  await fireEvent(getPictures()[0]!, 'error');
  await screen.rerender(<NativeHtml html='<img src="b.png">' width={300} baseUrl={site} />);
  expect(getPictures()).toHaveLength(1);
});

test('no picture loads before it may', async () => {
  await show('<img src="a.png"><p><img class="emoji" src="b.png" alt=":)"></p>', { loadImages: false });
  expect(getPictures()).toHaveLength(0);
  expect(getTexts()).toEqual([':)']);
});

test('a text stands on the side of most of its letters, and its paragraphs run as theirs do', async () => {
  const html = '<p>Bitcoin گران شد.</p><p>It rose.</p><p dir="ltr">ارزهای دیجیتال</p>';
  await show(html, { direction: 'ltr' });
  expect(getStyle(/گران/)).toMatchObject({ writingDirection: 'rtl', textAlign: 'right' });
  expect(getStyle(/rose/)).toMatchObject({ writingDirection: 'ltr', textAlign: 'right' });
  expect(getStyle(/ارز/)).toMatchObject({ writingDirection: 'ltr', textAlign: 'left' });
});

test.each([
  ['بنیان‌گذار Arbitrum نوشت: The upgrade is live', { direction: 'ltr' }, 'rtl', 'right'],
  ['گران شد:<blockquote>It rose, and what falls is its rival</blockquote>', { direction: 'rtl' }, 'rtl', 'right'],
  ['<blockquote>It rose.</blockquote>', { direction: 'rtl' }, 'ltr', 'left'],
  ['It rose, and what falls is its rival: گران', { direction: 'rtl' }, 'ltr', 'left'],
  ['It rose.', { side: 'rtl' }, 'ltr', 'right'],
  ['42', { direction: 'rtl' }, 'rtl', 'right'],
] as const)('"%s" with %j runs %s at the %s', async (text, props, writingDirection, textAlign) => {
  await show(text, props);
  expect(getStyle(new RegExp(text.replace(/<.*?>/, '').slice(0, 2)))).toMatchObject({ writingDirection, textAlign });
});

test('a style takes back what a tag or an element around it has made bold', async () => {
  const bold = 'font-weight:700';
  const html = `<b style="font-weight:normal"><p>plain <span style="${bold}">strong</span></p></b><h2><span style="font-weight:400">title</span></h2><table><tr><th style="font-weight:400">head</table>`;
  await show(html, { theme: { ...defaultHtmlTheme, fontFamily: 'Light', boldFontFamily: 'Heavy' } });
  expect([/plain/, 'strong', 'title', 'head'].map((text) => getStyle(text).fontFamily)).toEqual([
    'Light',
    'Heavy',
    'Light',
    'Light',
  ]);
});

test('a former price is struck through, whether a tag or a style says so', async () => {
  await show('<s>120</s> <span style="text-decoration:line-through">110</span> 100');
  expect(['120', '110'].map((text) => getStyle(text).textDecorationLine)).toEqual(['line-through', 'line-through']);
});

test('in a Persian sentence figures take its digits, addresses and names keep their own', async () => {
  const theme = { ...defaultHtmlTheme, fontFamily: 'Persian', latinFonts: { Persian: 'Latin' } };
  await show('<p>به 0x3f5C9b7 و <b>Web3</b> در سال 2024</p>', { theme });
  expect(['0x3f5C9b7', 'Web3'].map((text) => getStyle(text).fontFamily)).toEqual(['Latin', 'Latin']);
  expect(getStyle(/2024/).fontFamily).toBe('Persian');
});

test('headings are read out as headings', async () => {
  await show('<h2>one <a href="/a">two</a></h2><p>three</p>');
  expect(screen.getAllByRole('header')).toHaveLength(1);
  expect(screen.getByRole('header')).toHaveTextContent('one two');
});

test('sizes follow the settings and never become unreadable', async () => {
  await show('text', { variant: 'compact', fontSize: 12, fontAdjustment: -2, fontScale: Number.NaN });
  expect(getStyle('text').fontSize).toBe(10);
  await show('tiny', { fontScale: 0.1 });
  expect(getStyle('tiny').fontSize).toBe(8);
});

test('a long text first shows its beginning, then all of it, and at once the next time', async () => {
  clearHtmlCache();
  jest.useFakeTimers();
  const html = `<p>first</p>${'<p>more</p>'.repeat(2000)}<p>last</p>`;
  const { unmount } = await show(html);
  expect(screen.getByLabelText('Loading content')).toBeTruthy();
  await act(() => jest.runOnlyPendingTimersAsync());
  expect(screen.getByText('first')).toBeTruthy();
  expect(screen.queryByText('last')).toBeNull();
  await act(() => jest.runAllTimersAsync());
  expect(screen.getByText('last')).toBeTruthy();
  await unmount();
  await show(html);
  expect(screen.getByText('last')).toBeTruthy();
  jest.useRealTimers();
});

test('a document that was cut ends with the message', async () => {
  await show('<div>'.repeat(70), { truncatedMessage: 'cut' });
  expect(getTexts()).toEqual(['cut']);
});
