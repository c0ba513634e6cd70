/**
 * Supplies a sample article as an HTML string and a long one made of 90 copies, each under a
 * heading numbered from 1 to 90. The helper here builds the picture addresses while the module
 * loads: the market picture takes the default size 720x400, and the report picture passes 800x300
 * to match the width and height written on its tag. The addresses have no host, so whoever renders
 * the HTML must resolve them against a site. Inside the code sample the arrow is written with an
 * escaped greater-than sign, so it reads as text.
 */
const picture = (name: string, size = '720x400') => `/cr-yrne/img/scenes/${size}/${name}`;

/** What a Persian editor writes: both scripts, numbers, and every element that articles use. */
export const article = `
<p><strong>بیت‌کوین</strong> (Bitcoin) هفتهٔ گذشته پس از رسیدن به ۶۷٬۴۲۰ دلار آرام گرفت، اما داده‌های زنجیره‌ای نشان می‌دهد که خریداران بزرگ هنوز پا پس نکشیده‌اند. در این گزارش می‌خوانید چه عددهایی مهم‌اند، <a href="https://elsewhere.example/etf">صندوق‌های ETF</a> چه نقشی دارند و یک سرمایه‌گذار محتاط به چه چیزهایی نگاه می‌کند.</p>
<p>Bitcoin در این دوره <span dir="ltr">+12.4%</span> رشد کرد؛ یعنی از هر ۱۰ ارز بزرگ بازار تنها ۳ ارز بازده بهتری داشتند. <em>این متن نمونه است</em> و توصیهٔ خرید یا فروش نیست.</p>
<figure><img src="${picture('article-market')}" alt="نمودار بازار در یک ماه گذشته"><figcaption>حجم معاملات روزانه، از ابتدای ماه تا امروز</figcaption></figure>
<h2>چرا بازار آرام است؟</h2>
<p>سه دلیل بیش از بقیه شنیده می‌شود:</p>
<ul>
  <li><p>موجودی صرافی‌ها به کمترین مقدار در ۵ سال گذشته رسیده است و فروشندهٔ تازه‌ای وارد بازار نمی‌شود.</p></li>
  <li>معامله‌گران منتظر گزارش تورم آمریکا (CPI) هستند.
    <ul><li>پیش‌بینی: ۳٫۱٪</li><li>ماه پیش: ۳٫۳٪</li></ul>
  </li>
  <li>کارمزد شبکه پایین آمده است: حدود <code>4 sat/vB</code>.</li>
</ul>
<blockquote><p>هیچ‌کس آینده را نمی‌داند؛ با سرمایه‌ای وارد شوید که از دست دادنش را تاب می‌آورید.</p><p>— نگار احمدی، تحلیلگر بازار</p></blockquote>
<h3>عددها در یک نگاه</h3>
<table>
  <thead><tr><th>دوره</th><th>تغییر قیمت</th><th>حجم (میلیارد دلار)</th></tr></thead>
  <tbody>
    <tr><td>هفتهٔ گذشته</td><td>۳٫۲٪</td><td>۱۸۴</td></tr>
    <tr><td>ماه گذشته</td><td>۱۲٫۴٪</td><td>۷۹۰</td></tr>
    <tr><td>سال گذشته</td><td>۱۴۷٪</td><td>۹٬۲۰۰</td></tr>
  </tbody>
</table>
<h3>گام‌به‌گام: خرید پله‌ای</h3>
<ol>
  <li>مبلغ کل را به ۴ بخش برابر تقسیم کنید.</li>
  <li>برای هر بخش یک روز ثابت در ماه بگذارید؛ قیمت آن روز مهم نیست.</li>
  <li>پس از پایان دوره، میانگین خرید را حساب کنید.</li>
</ol>
<p>اگر با زبان برنامه‌نویسی آشنا هستید، میانگین را با چند خط کد به دست می‌آورید:</p>
<pre><code>const buys = [
  { amount: 0.0021, price: 64200 },
  { amount: 0.0020, price: 67420 },
];
const total = buys.reduce((sum, buy) =&gt; sum + buy.amount * buy.price, 0);
console.log(total / buys.reduce((sum, buy) =&gt; sum + buy.amount, 0));
</code></pre>
<h2 dir="ltr">From the analysts’ desk</h2>
<p dir="ltr">“The range between $64,000 and $68,000 has held for 21 days,” writes the research team. “A daily close above it would open the way to <strong>$72,500</strong>, while a loss of the lower edge points to $58,900.”</p>
<p>A paragraph that nobody marked as English: the network settled 1,204,882 transactions in 7 days, 8% more than a week before.</p>
<hr>
<h4>پرسش‌های خوانندگان</h4>
<p><b>یک بیت‌کوین چند ساتوشی است؟</b><br>۱۰<sup>۸</sup> یا صد میلیون ساتوشی. 🪙<br>نماد آن <s>BTC</s> در برخی صرافی‌ها <u>XBT</u> است.</p>
<a href="https://elsewhere.example/report"><img src="${picture('article-report', '800x300')}" width="800" height="300" alt="گزارش کامل ماه"></a>
<p>بیشتر بخوانید: <a href="/coins/global/">بازار جهانی</a>، <a href="https://elsewhere.example/halving">هاوینگ چیست؟</a></p>`;

/** About 500,000 characters, wrapped as content systems do. */
export const longArticle = `<div class="entry-content">${Array.from(
  { length: 90 },
  (_, index) => `<h2>بخش ${index + 1}</h2>${article}`,
).join('')}</div>`;
