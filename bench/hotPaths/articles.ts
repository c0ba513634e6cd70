/*
 * Times the HTML parser on made-up articles. The synchronous parser runs against the bare
 * tokenizer through compare; the chunked one runs once by itself, since compare cannot await its
 * work.
 */
import { Parser } from 'htmlparser2';

import { parseHtml, parseHtmlAsync } from '@/ui/html/engine/parser';

import { compare } from '../measure';

const section = `<h2 style="text-align: right">چرا بازار آرام است؟</h2>
<p style="text-align: justify; line-height: 2"><strong>بیت‌کوین</strong> (Bitcoin) پس از رسیدن به ۶۷٬۴۲۰ دلار آرام گرفت، اما
  <a href="https://elsewhere.example/etf" target="_blank" rel="noopener">صندوق‌های&nbsp;ETF</a> هنوز می‌خرند.</p>
<ul><li>موجودی صرافی‌ها</li><li>کارمزد <code>4 sat/vB</code></li></ul>
<figure class="wp-block-image"><img src="/a.jpg" width="720" height="400" alt="نمودار"><figcaption>حجم معاملات</figcaption></figure>
`;
/**
 * Repeats the section past the wanted length and cuts it to exactly that many characters. The cut
 * may fall inside a tag, so the parsers also meet an unfinished end.
 */
const makeArticle = (length: number) => section.repeat(Math.ceil(length / section.length)).slice(0, length);

/** The same events as ours, without a tree. */
const tokenize = (html: string) => new Parser({ onopentag() {}, ontext() {}, onclosetag() {} }).end(html);

export const measureArticles = async () => {
  const article = makeArticle(100_000);
  // Only builds the function; compare calls it, each call being count parses of the same article.
  const times = (count: number, work: (html: string) => unknown) => () => {
    for (let round = 0; round < count; round++) work(article);
  };
  compare('20 articles of 100 KB', times(20, parseHtml), 'the tokenizer alone', times(20, tokenize));

  const begun = performance.now();
  let beginning = 0;
  await parseHtmlAsync(makeArticle(500_000), {
    chunkSize: 8192,
    // Notes when the first blocks are ready, while the promise settles only at the end. If it were
    // not called, 0.0 ms would be printed.
    onBeginning: () => {
      beginning = performance.now() - begun;
    },
  });
  const whole = performance.now() - begun;
  console.log(`500 KB, first blocks ready: ${beginning.toFixed(1)} ms · all: ${whole.toFixed(1)} ms`);
};
