/** Texts between the lessons of a course, by the lesson that they follow. */
export const notes: Record<string, { name: string; info: object }> = {
  پاک‌سازی: {
    name: 'مرور پاک‌سازی داده با مثال',
    info: {
      summary_note: `
<h2>سه پرسش پیش از پاک‌سازی</h2>
<p>پیش از آنکه چیزی را حذف کنید، بپرسید <strong>چرا</strong> جای آن خالی است. پاسخ همین پرسش تعیین می‌کند که یک سطر را کنار بگذارید یا با مقداری پر کنید.</p>
<ol>
  <li>آیا نبودن مقدار خودش یک پیام است؟</li>
  <li>چند درصد از ستون خالی است؟</li>
  <li>اگر سطر را حذف کنم، کدام گروه از مشتریان کمتر دیده می‌شود؟</li>
</ol>
<blockquote>داده پاک داده‌ای نیست که هیچ جای خالی ندارد؛ داده‌ای است که می‌دانید هر جای خالی آن از کجا آمده است.</blockquote>
<h3>با pandas</h3>
<p>دستور <code>isna</code> جاهای خالی را پیدا می‌کند و <code>fillna</code> آن‌ها را پر می‌کند:</p>
<pre><code>import pandas as pd

homes = pd.read_csv("homes.csv")
print(homes.isna().mean().sort_values(ascending=False).head(10))

homes["area"] = homes["area"].fillna(homes.groupby("city")["area"].transform("median"))
</code></pre>
<p>The median is a safer choice than the mean: a single villa of 2000 square metres doesn't move it.</p>
<table>
  <tr><th>روش</th><th>مناسب برای</th><th>خطر</th><th>دستور</th><th>نمونه</th></tr>
  <tr><td>حذف سطر</td><td>کمتر از ۵٪ خالی</td><td>از دست رفتن یک گروه</td><td>dropna</td><td>تاریخ ثبت</td></tr>
  <tr><td>میانه</td><td>ستون‌های عددی</td><td>کم شدن پراکندگی</td><td>fillna</td><td>متراژ</td></tr>
  <tr><td>ستون تازه</td><td>خالی معنادار</td><td>ستون‌های زیاد</td><td>isna</td><td>سال بازسازی</td></tr>
</table>
<p><img src="/files/moments/25.jpg" alt="نمودار"></p>
<p>برای خواندن بیشتر به <a href="https://pandas.pydata.org/docs/">راهنمای pandas</a> سر بزنید.</p>`,
      extra_note:
        '<p>ستون <code>area</code> در ۱۲ سطر خالی است. آن را با میانه همان شهر پر می‌کنیم، نه با میانه همه شهرها.</p>',
      extra_title: 'پاسخ تمرین پاک‌سازی',
    },
  },
};
