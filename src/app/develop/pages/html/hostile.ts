/**
 * Builds a table of HTML samples, keyed by a sentence that states the expected outcome, so the key
 * is both label and requirement. The helper repeats an opening tag, adds the text and repeats the
 * closing tag, so depth 2 with div gives two opening tags, the text and two closing tags. For
 * lists, one "tag" holds ul and li together; the closing halves then come out in the wrong order,
 * and replaceAll swaps them into li before ul. Sizes are deliberate: the entity sample repeats 17
 * characters 60,000 times, about a million in all.
 */
const nest = (tag: string, depth: number, text: string) => `<${tag}>`.repeat(depth) + text + `</${tag}>`.repeat(depth);

/**
 * Ordinary words of 45 characters with the closing space, long enough to wrap. Inside 28 lists or
 * 60 quotes they show whether indentation still leaves a readable line, and after the wide table
 * whether normal text keeps its width.
 */
const latin = 'The quick brown fox jumps over the lazy dog. ';

/** HTML that tries to run, to hang or to leave its place. Whatever is written after "must" has to hold. */
export const hostileSamples: Record<string, string> = {
  'scripts must not run': `<script>alert(1)</script><img src=x onerror="alert(2)" alt="[picture]"><svg onload="alert(3)"><text>drawn</text></svg>
    <iframe src="javascript:alert(4)">framed</iframe><a href="javascript:alert(5)">not a link</a>, <a href=" java&#x0A;script:alert(6)">nor this</a>,
    <a href="data:text/html,<script>alert(7)</script>">nor this</a>, <a href="intent://x#Intent;end">nor this</a>. <a href="https://safe.example/">This is one.</a>
    <form><input value="typed"><button>press</button></form><p onclick="alert(8)" style="background:url(javascript:alert(9))">A paragraph.</p>`,
  'styles must stay in their block': `<p style="position:fixed;top:0;left:0;width:5000px;height:5000px;background-color:#f00;font-size:400px;margin:900px;line-height:0">An ordinary paragraph.</p>
    <table width="90000" style="margin:9000px;padding:9000px;border:900px solid #f00"><tr><td style="padding:4000px">cell</td><td width="1">narrow cell</td></tr></table><p>After it.</p>`,
  'broken nesting must be mended': `<p>One <b>bold <i>both</b> italic</i> plain <p>Two</div></span><ul><li>first<li>second<table><tr><td>in a list<td>next</table><li>third</ul>
    <h3>Title <p>after the title</h3></p><table><td>no row</td><tr><td>row</table><td>lost cell</td> &lt;end&gt; &amp; &nbsp;&hellip; &#x1F600; &bogus; <`,
  'deep lists must stay readable': nest('ul><li', 28, latin).replaceAll('</ul><li>', '</li></ul>'),
  'deep quotes must stay readable': nest('blockquote', 60, latin),
  'deeper than the limit must be cut': nest('div', 5000, 'lost'),
  '30,000 elements must be cut': '<i>x</i> '.repeat(30_000),
  'a wide table must scroll alone': `<table>${`<tr>${'<td>cell</td>'.repeat(40)}</tr>`.repeat(6)}</table><p>${latin}</p>`,
  'a long word must break': `<p>${'0123456789abcdef'.repeat(30)}</p><p>${'بسیار'.repeat(80)}</p>`,
  'pictures must keep to the page': `<img src="/cr-yrne/img/scenes/4000x9000/tall" alt="tall"><img src="/cr-yrne/img/scenes/9000x200/wide" alt="wide" width="9000" height="1">
    <img src="/no-such-picture.png" alt="A missing picture leaves its description."><img src="data:image/png;base64,AAAA" alt="An embedded picture does too."><img>
    <p>Inline <img class="emoji" src="/cr-yrne/img/scenes/72x72/emoji" alt=":rocket:"> and late
    <img src="data:," data-src="/cr-yrne/img/scenes/720x300/late" alt="late"><noscript><img src="/cr-yrne/img/scenes/720x300/late" alt="shown twice"></noscript></p>`,
  'entities must not hang': '&amp;&lt;&#1583; '.repeat(60_000),
  'one attribute must not hang': `<p style="${'color:red;'.repeat(40_000)}" class="${' x'.repeat(40_000)}">A paragraph.</p>`,
};
