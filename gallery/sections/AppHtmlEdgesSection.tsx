/*
 * Gives `HtmlContent` texts that are hard to show: content wider than the page, active elements
 * and markup that breaks off. The latest message from the first block is printed below it.
 */
import { AppText } from 'design-system';
import { useState } from 'react';
import { HtmlContent } from '#/widgets/HtmlContent';
import { Specimens } from '../Specimens';

/**
 * The word `foreign` would appear on the page only if a script, an event handler or the refresh in
 * this text took effect.
 */
const WIDE = `
  <p>یک جدول، یک قطعه کد و یک فیلم پهن‌تر از صفحه، و <a href="/about">پیوندی به همین سایت</a>:</p>
  <table border="1"><tr>${'<td>ستون&nbsp;جدول</td>'.repeat(9)}</tr></table>
  <pre><code>for (let i = 0; i &lt; 10; i++) console.log("line number " + i); // 0 to 9
  next(12);</code></pre>
  <p>Read more.</p><p>زبان C++ و C# هم هست</p><img src="data:image/png,none">
  <video width="900" height="80" controls></video>
  <img src="/missing" onerror="document.body.append('foreign')">
  <script>addEventListener('load', () => document.body.append('foreign'))</script>
  <meta http-equiv="refresh" content="0;url=data:text/html,foreign">
`;

/**
 * Each leaves an attribute, a comment, a script or a style open, so whatever followed in the same
 * document would be read as part of it.
 */
const UNCLOSED = ['<a href="https://example.com', '<!-- ', '<script>let a', '<style>p {'];

/** What editors of the platform put into a text now and then. */
export function AppHtmlEdgesSection() {
  const [message, setMessage] = useState('');
  return (
    <Specimens title="HtmlContent" isColumn>
      <HtmlContent content={WIDE} onMessage={({ nativeEvent }) => setMessage(nativeEvent.data)} />
      <AppText textAlign="left">{message}</AppText>
      {UNCLOSED.map((end) => (
        <HtmlContent key={end} content={`<p>متن پیش از ${end}`} />
      ))}
    </Specimens>
  );
}
