/** Articles as they come out of word processors and the editors of web sites: all of their text is to be seen. */

const wordCell = (text: string, more = ''): string =>
  `<td width=156 valign=top style='width:116.85pt;border:solid windowtext 1.0pt;${more}padding:0in 5.4pt 0in 5.4pt'><p class=MsoNormal dir=RTL style='margin-bottom:0in;text-align:right;line-height:normal;direction:rtl;unicode-bidi:embed'><span lang=FA style='font-family:"B Nazanin"'>${text}<o:p></o:p></span></p></td>`;

/**
 * Attributes come without quotes, and conditional comments and office elements stand among the
 * prose. The city name sits inside two such elements, so dropping unknown elements together with
 * their content would cut a word out of the sentence. The list is made of plain paragraphs: its
 * bullet and its number are typed text in spans marked mso-list:Ignore, between conditional marks.
 */
const wordProcessor = `<!--[if gte mso 9]><xml><w:WordDocument><w:View>Normal</w:View></w:WordDocument></xml><![endif]-->
<xml><w:WordDocument><w:Zoom>0</w:Zoom><w:LidThemeOther>EN-US</w:LidThemeOther></w:WordDocument></xml>
<style>p.MsoNormal {margin-bottom:8.0pt; font-size:11.0pt}</style>
<p class=MsoNormal dir=RTL style='margin-top:0in;text-align:right;direction:rtl;unicode-bidi:embed;mso-style-name:Body'><b style='mso-bidi-font-weight:normal'><span lang=FA style='font-size:14.0pt;line-height:107%;font-family:"B Nazanin"'>بازار طلا در هفته گذشته<o:p></o:p></span></b></p>
<p class=MsoNormal dir=RTL><span lang=FA>قیمت‌ها در <st1:City w:st="on"><st1:place w:st="on">تهران</st1:place></st1:City> بالا رفت و <span style='mso-spacerun:yes'>  </span>به ۷٬۲۳۴٬۵۰۰ تومان رسید.</span><span dir=LTR></span><span lang=FA><span dir=LTR></span> پایان هفته<o:p></o:p></span></p>
<p class=MsoNormal><o:p>&nbsp;</o:p></p>
<p class=MsoListParagraphCxSpFirst dir=RTL style='margin-right:.5in;text-indent:-.25in;mso-list:l0 level1 lfo1'><![if !supportLists]><span style='font-family:Symbol;mso-list:Ignore'>·<span style='font:7.0pt "Times New Roman"'>&nbsp;&nbsp;&nbsp; </span></span><![endif]><span lang=FA>سکه امامی<o:p></o:p></span></p>
<p class=MsoListParagraphCxSpLast dir=RTL style='mso-list:l0 level1 lfo1'><![if !supportLists]><span style='mso-list:Ignore'>۱.<span>&nbsp;&nbsp; </span></span><![endif]><span lang=FA>نیم سکه<o:p></o:p></span></p>`;

/**
 * The extra style from wordCell comes after the full border, so border-left:none wins for those
 * cells. One amount appears in Latin and in Persian digits, with different separators. In the
 * second table a number is cut in two by bold tags, 7,234,5 and 00,000, and reads as 7,234,500,000
 * only if nothing is put between the parts. Head rows use td, not th.
 */
const wordTable = `<div align=right><table class=MsoTableGrid dir=rtl border=1 cellspacing=0 cellpadding=0 style='border-collapse:collapse;border:none;mso-border-alt:solid windowtext .5pt;mso-yfti-tbllook:1184'>
 <tr style='mso-yfti-irow:0;mso-yfti-firstrow:yes'>${wordCell('نام')}${wordCell('خرید (تومان)', 'border-left:none;')}${wordCell('فروش (تومان)', 'border-left:none;')}${wordCell('تغییر', 'border-left:none;')}</tr>
 <tr style='mso-yfti-irow:1'>${wordCell('سکه امامی')}${wordCell('1,234,567,890,000')}${wordCell('۱٬۲۳۴٬۵۶۷٬۸۹۰٬۰۰۰')}${wordCell('+12.75%')}</tr>
</table></div>
<table class=MsoNormalTable border=0 width="100%" style='width:100.0%;border-collapse:collapse;border:none'>
 <tr><td style='border:none;border-bottom:solid windowtext 1.0pt'>ردیف</td><td style='border:none;border-bottom:solid windowtext 1.0pt'>ارزش روز به تومان</td><td>سهم</td><td>حجم دلاری</td><td>توضیح</td></tr>
 <tr><td>۱</td><td><b>7,234,5</b><b>00,000</b></td><td>۴٫۲٪</td><td>$67,420,118,000.25</td><td>بدون&nbsp;تغییر</td></tr>
</table>`;

/**
 * One b element with normal weight wraps the whole article, so judging by the tag alone would make
 * everything bold, while the words that are really bold have only a span with weight 700. Inner
 * lists are direct children of the outer ul instead of sitting in an li, three levels deep. One
 * cell holds nothing but a line break.
 */
const documentEditor = `<meta charset="utf-8"><b style="font-weight:normal;" id="docs-internal-guid-1f0c"><h2 dir="rtl" style="line-height:1.38;text-align: right;margin-top:18pt;margin-bottom:6pt;"><span style="font-size:16pt;font-family:Arial,sans-serif;color:#000000;background-color:transparent;font-weight:400;font-style:normal;white-space:pre-wrap;">کیف پول سخت‌افزاری</span></h2><p dir="rtl" style="line-height:1.38;text-align: right;margin-top:0pt;margin-bottom:0pt;"><span style="font-size:11pt;font-weight:400;white-space:pre-wrap;">کلید شما نزد </span><span style="font-size:11pt;font-weight:700;">خود شما</span><span style="font-size:11pt;font-weight:400;"> می‌ماند.</span></p><br /><ul style="margin-top:0;margin-bottom:0;padding-inline-start:48px;"><li dir="rtl" style="list-style-type:disc;" aria-level="1"><p dir="rtl" style="line-height:1.38;" role="presentation"><span>نخستین گام</span></p></li><ul style="margin-top:0;"><li dir="rtl" aria-level="2"><p dir="rtl" role="presentation"><span>خرید از فروشگاه رسمی</span></p></li><ul><li aria-level="3"><p><span>با برگه ضمانت</span></p></li></ul></ul><li dir="rtl" aria-level="1"><p dir="rtl"><span>دومین گام</span></p></li></ul><br /><div dir="rtl" style="margin-left:0pt;" align="right"><table style="border:none;border-collapse:collapse;table-layout:fixed;width:468pt"><colgroup><col /><col /><col /></colgroup><tbody><tr style="height:0pt"><td style="border-left:solid #000000 1pt;border-right:solid #000000 1pt;border-bottom:solid #000000 1pt;border-top:solid #000000 1pt;vertical-align:top;padding:5pt 5pt 5pt 5pt;overflow:hidden;"><p dir="rtl"><span>مدل</span></p></td><td style="border-left:solid #000000 1pt;padding:5pt 5pt 5pt 5pt;"><p dir="rtl"><span>قیمت</span></p></td><td><br /></td></tr><tr><td><p><span>ساده</span></p></td><td><p><span>۱۲٬۴۵۰٬۰۰۰ تومان</span></p></td><td><p><span>موجود</span></p></td></tr></tbody></table></div></b><br class="Apple-interchange-newline">`;

/**
 * Blocks are marked by comments, which carry no text of their own. The picture source and the
 * button link contain spaces, so an address must be read up to its closing quote. Captions stand
 * inside figure for picture, table and video, and the table has a foot cell that spans all four
 * columns. The paragraph within video is what a browser shows when it cannot play one.
 */
const blockEditor = `<!-- wp:paragraph --><p class="has-text-align-right">متن آغازین با <mark style="background-color:rgba(0, 0, 0, 0)" class="has-inline-color">واژه رنگی</mark>.</p><!-- /wp:paragraph -->
<!-- wp:image --><figure class="wp-block-image size-large"><img loading="lazy" src="/cr-yrne/img/scenes/720x400/price of gold" alt="نمودار طلا"/><figcaption class="wp-element-caption">نمودار <strong>یک‌ساله</strong> طلا</figcaption></figure><!-- /wp:image -->
<!-- wp:table --><figure class="wp-block-table"><table class="has-fixed-layout"><thead><tr><th>دارایی</th><th>قیمت</th><th>ماه</th><th>سال</th></tr></thead><tbody><tr><td>بیت‌کوین</td><td>67,420.55</td><td>۱۲٫۵٪</td><td>۱۴۰٪</td></tr></tbody><tfoot><tr><td colspan="4">جمع کل: 1,234,567,890,123</td></tr></tfoot></table><figcaption class="wp-element-caption">قیمت‌ها به دلار است</figcaption></figure><!-- /wp:table -->
<!-- wp:buttons --><div class="wp-block-buttons"><div class="wp-block-button"><a class="wp-block-button__link" href="/guide to wallets.html">راهنمای کیف پول</a></div></div><!-- /wp:buttons -->
<!-- wp:video --><figure class="wp-block-video"><video controls src="/a.mp4"><p>مرورگر شما از ویدیو پشتیبانی نمی‌کند.</p></video><figcaption>ویدیوی آموزشی</figcaption></figure><!-- /wp:video -->
<!-- wp:details --><details class="wp-block-details"><summary>بیشتر بدانید</summary><p>پاسخ کوتاه</p></details><!-- /wp:details -->`;

/**
 * A line break follows nearly every tag, as if each new line of the source had been turned into
 * one. In a ul the breaks stay between the items, but an HTML parser moves those found directly in
 * a table or a row out in front of the table, where they pile up as empty lines. The closing words
 * have no element around them.
 */
const brokenLines = `<ul><br />
<li>یک</li><br />
<li>دو<ul><br /><li>دو و نیم</li><br /></ul><br /></li><br />
</ul><br />
<table width="100%"><br /><caption>جدول کارمزد</caption><br /><tr><br /><td>برداشت</td><br /><td>۲۵٬۰۰۰</td><br /></tr><br />
<tr><td>واریز</td><td>رایگان</td></tr></table><br />
پس از جدول`;

/**
 * Puts two breaks between lines but none after the last, so a count of 3 gives two gaps and 0
 * gives an empty string. The result looks like paragraphs yet is one run of text without a block
 * element. The export uses it with 60 and 2,400 lines, and with 4 lines in each of 80 paragraphs.
 */
const manyLines = (count: number): string =>
  Array.from({ length: count }, (_, index) => `بند ${index + 1} درباره بازار و آینده آن`).join('<br>\n<br>');

/**
 * Text and elements in places where HTML does not expect them. A parser moves loose text in a
 * table out in front of it, adds a row around a lone td, and ends the open table when another
 * starts directly inside it. For td, tr and caption without a table it drops the tags and keeps
 * the words. Lists hold bare text, paragraphs and other lists between their items, and that order
 * matters for reading.
 */
const strayParts = `<ul>پیش از فهرست <b>و</b> <i>پررنگ</i><li>الف</li><ul><li>الف-۱</li></ul>میان <b>دو</b> بند<li>ب</li><p>پس از ب</p></ul>
<ol><ol><li>درونی</li></ol><li>بیرونی</li><div>جدا</div></ol>
<table>بیرون از خانه<tr>میان ردیف<td>خانه</td></tr><td>بی‌ردیف</td><tbody><p>در بدنه</p><tr><th>سر<td>دل</tr></tbody><table><tr><td>جدول درونی</td></tr></table></table>
<table><colgroup><col><col><tr><td>ستون</td><td>۱۲۳٬۴۵۶</td></tr></table>
<dl>آغاز<dt>واژه</dt><dd>معنی</dd>پایان</dl><figure>متن تنها<figcaption>زیرنویس</figcaption></figure>
<li>بند تنها</li><td>خانه تنها</td><tr><td>ردیف تنها</td></tr><caption>عنوان تنها</caption><h2>سر <p>تیتر</p></h2><center>میانه</center><blockquote><li>در نقل</li></blockquote>`;

/**
 * Long strings that mix letters and digits stand next to ordinary numbers such as 2024 and 1500.
 * Digits in an address belong to it: grouping them or writing them in another script would give a
 * different string. The strings have no spaces to wrap at, which matters most in the narrow table
 * cell beside an amount. Web3 is a word that ends in a digit.
 */
const addresses = `<p>نشانی بیت‌کوین: bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq و نشانی اتریوم (0x71C7656EC7ab88b098defB751B7401B5f6d8976F) را در ۲۴ ساعت بررسی کنید.</p>
<p>در Web3 و با <a href="https://elsewhere.example/tx/9f2c">TXi9f2c4b7a1</a> تا سال 2024 حدود 1500 دلار.</p>
<table width="100%"><tr><td>نشانی</td><td>مبلغ</td></tr><tr><td>TQn9Y2khEsLJW1ChVWFMSMeRDow5KcbLSE</td><td>۱٬۲۵۰٬۰۰۰٬۰۰۰</td></tr></table>`;

/**
 * The first li has no marker and only wraps an inner list, a way to indent. One table puts a
 * heading with a long number into a column of 10 percent and a list into the other; two more ask
 * for fixed widths of 150 and 800 pixels, whatever room there is. The classes row and col-md-6
 * place blocks side by side only where a style sheet defines them. The last picture shares its
 * paragraph with its caption.
 */
const visualEditor = `<p style="text-align: justify;"><span style="font-family: tahoma, arial, helvetica, sans-serif; font-size: 12pt;"><strong>چکیده:</strong> در این نوشته</span></p>
<div class="row"><div class="col-md-6"><aside>نکته کناری</aside></div><div class="col-md-6"><header>سرآغاز</header><address>نشانی دفتر</address></div></div>
<ol start="3"><li style="list-style-type: none;"><ol><li>زیربند</li></ol></li><li>بند سوم<br><br>ادامه بند</li></ol>
<table style="width: 100%; border-collapse: collapse; border-style: none;" border="0"><tbody><tr><td style="width: 10%;"><h3>۱۲٬۳۴۵٬۶۷۸٬۹۰۰</h3></td><td style="width: 90%;"><ul><li>99,999,999,999</li></ul></td></tr></tbody></table>
<table style="width:150px"><tbody><tr><td>الف</td><td>ب</td></tr></tbody></table>
<table border="1" width="800"><tbody><tr><th>نام</th><th>خرید</th><th>فروش</th><th>تغییر</th></tr><tr><td>سکه امامی</td><td>۷۸٬۲۰۰٬۰۰۰</td><td>۷۸٬۴۰۰٬۰۰۰</td><td>+۱٫۲٪</td></tr><tr><td>Bitcoin</td><td>$67,420.55</td><td>$67,431.10</td><td>-0.4%</td></tr></tbody></table>
<p><img src="/cr-yrne/img/scenes/720x400/a b" width="300" height="170" alt=""><em>زیر تصویر</em></p>`;

/**
 * Each line is a div and an empty line is a div with a single break, so there are no paragraphs to
 * go by. A font element, which is inline, wraps several of these blocks. The blockquotes have no
 * border and a left margin of 40 pixels in the outer one: they stand for indented text, one inside
 * the other, not for quotations.
 */
const mailEditor = `<div dir="rtl"><div class="gmail_default" style="font-family:tahoma"><font face="tahoma" size="4" color="#333333">سلام؛<br><br></font></div><font size="2">خلاصه بازار:<div><br></div><div>دلار ۸۵٬۴۰۰</div><div><br></div><div>یورو ۹۲٬۱۰۰</div></font><blockquote style="margin:0 0 0 40px;border:none;padding:0px"><div>تورفته</div><blockquote style="border:none"><div>تورفته‌تر</div></blockquote></blockquote></div>`;

/** The long ones come last. */
export const pastedArticles = [
  wordProcessor,
  wordTable,
  documentEditor,
  blockEditor,
  brokenLines,
  strayParts,
  addresses,
  visualEditor,
  mailEditor,
  manyLines(60),
  `<span style="font-size:14px">${manyLines(2400)}</span>`,
  `<b style="font-weight:normal"><font color="#000000">${`<p>${manyLines(4)}</p>`.repeat(80)}</font></b>`,
];
