/*
 * Checks the tree that the parser builds, the limits that cut it, and parsing in steps. Trees are
 * written back as short text to compare them, while the tests of steps compare with a parse in one
 * go or look at what is reported on the way. The last test bounds the time that long, repetitive
 * input may take.
 */
import type { HtmlChild } from './document';
import { parseHtml, parseHtmlAsync } from './parser';

/**
 * Texts are written as they are, so a decoded `&lt;b&gt;` shows up as `<b>` without a closing tag.
 * Attributes have no quotes and keep the order in which they were set, those from the style first.
 */
const write = (child: HtmlChild): string => {
  if (typeof child === 'string') return child;
  const attrs = Object.entries(child.attrs).map(([name, value]) => ` ${name}=${value}`);
  return `<${child.tag}${attrs.join('')}>${child.children.map(write).join('')}</${child.tag}>`;
};
const parse = (html: string) => parseHtml(html).children.map(write).join('');

test.each([
  ['<p>one\n   two <b> three</b></p>', '<p>one two <b> three</b></p>'],
  ['<p>a<script>alert(1)</script><!-- note -->b</p>', '<p>ab</p>'],
  ['<video src="a"><p>Your browser cannot play this.</p></video>b', 'b'],
  ['<p>a <i hidden>x</i> b<i style="DISPLAY:none!important">y<b>z</b></i></p>', '<p>a b</p>'],
  ['<pre>a\n  <b>b  c</b></pre>', '<pre>a\n  <b>b  c</b></pre>'],
  ['<a onclick="x()" style="color:#FFF" href="/a">&lt;b&gt; &#x1F600;</a>', '<a styleColor=#fff href=/a><b> 😀</a>'],
  ['<p style="direction:rtl" dir="ltr">a', '<p dir=ltr>a</p>'],
  ['<ul><li>a<li>b</ul>c</p>', '<ul><li>a</li><li>b</li></ul>c<p></p>'],
  [
    '<img data-src="a"> <noscript><img src="a"></noscript><b></b><noscript>b<img src="c"></noscript>',
    '<img data-src=a></img> <b></b><noscript><img src=c></img></noscript>',
  ],
  ['<noscript><img src="a"></noscript><img data-src="a">', '<noscript></noscript><img data-src=a></img>'],
  [
    '<p align="Center">a</p><p align=left style="text-align:right">b</p><td align=top>c</td>',
    '<p textAlign=center>a</p><p textAlign=right>b</p><td>c</td>',
  ],
  [
    '<center>a</center><table align="center"></table><img align="left">',
    '<center textAlign=center>a</center><table></table><img></img>',
  ],
])('%s', (html, expected) => {
  expect(parse(html)).toBe(expected);
});

const limits = (html: string) => {
  const { nodeCount, truncated } = parseHtml(html);
  return [nodeCount, truncated];
};

test('the limits cut a document and say so', () => {
  // A document may fill the limit exactly; only a node beyond it marks the document as cut.
  expect(limits('<br>'.repeat(10_000))).toEqual([10_000, false]);
  expect(limits(`${'<br>'.repeat(10_000)}more<br>`)).toEqual([10_000, true]);
  // The root takes the first of the 64 levels, which leaves 63 for elements.
  expect(limits('<div>'.repeat(63))).toEqual([63, false]);
  expect(limits('<div>'.repeat(64))).toEqual([63, true]);
  // However long, a text without tags is one node, so here the number of characters decides.
  expect(limits('a'.repeat(512_000))).toEqual([1, false]);
  expect(limits('a'.repeat(512_001))).toEqual([1, true]);
});

const yieldTask = () => Promise.resolve();

test('a parse in steps gives the same document, wherever the steps cut', async () => {
  const html =
    '<div><p class="x" dir=rtl>یک  دو &amp; سه \n <b>four</b></p> <!-- no --><pre>a\n b</pre>😀</div>'.repeat(40);
  const whole = parseHtml(html);
  // Steps are held between 128 and 8,192 characters: 1 becomes 128, and 100,000 becomes 8,192,
  // which takes this whole text at once. The sizes in between move the cuts, which may fall inside
  // a tag, an entity or a run of spaces.
  for (const chunkSize of [1, 129, 131, 1000, 100_000]) {
    // oxlint-disable-next-line no-await-in-loop
    expect(await parseHtmlAsync(html, { chunkSize, yieldTask })).toEqual(whole);
  }
});

test('the beginning comes early, without the element that is still growing', async () => {
  const html = `<article><p>first</p><p>${'second '.repeat(100)}</p></article>`;
  const onBeginning = jest.fn();
  // The first 128 characters end within the second paragraph, so only the first one is complete.
  await parseHtmlAsync(html, { chunkSize: 128, onBeginning });
  // Several more steps follow, but the beginning is reported just once.
  expect(onBeginning).toHaveBeenCalledTimes(1);
  expect(onBeginning.mock.calls[0][0].children.map(write)).toEqual(['<article><p>first</p></article>']);
});

test('a cancelled parse fails', async () => {
  const controller = new AbortController();
  const parsing = parseHtmlAsync('<p>'.repeat(1000), { signal: controller.signal });
  // Parsing waits once before its first step, so this comes before anything is written.
  controller.abort();
  await expect(parsing).rejects.toMatchObject({ name: 'AbortError', message: 'HTML parsing cancelled' });
});

// Each input stays below 512,000 characters, so that its length alone does not cut it.
test.each([
  ['entities', '&amp;a '.repeat(70_000)],
  ['attributes', `<p ${'a=1 '.repeat(120_000)}>`],
  ['open brackets', '<'.repeat(500_000)],
  ['a style', `<p style="${'color:#fff;'.repeat(45_000)}">`],
  ['spaces', `<p style="color:${' '.repeat(250_000)}x">${' \n'.repeat(120_000)}`],
])('half a megabyte of %s takes no time', (_, html) => {
  const begun = Date.now();
  parseHtml(html);
  // Wide enough for a slow machine; meant to catch work that grows with the square of the length.
  expect(Date.now() - begun).toBeLessThan(2000);
});
