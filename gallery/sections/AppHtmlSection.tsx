/*
 * Shows `HtmlContent` with a long ordinary text of headings, lists and links, and prints the
 * latest message the first block sends.
 */
import { AppText } from 'design-system';
import { useState } from 'react';
import { HtmlContent } from '#/widgets/HtmlContent';
import { Specimens } from '../Specimens';

const PARAGRAPH =
  '<p>برای شروع، دوره‌ای را انتخاب کنید که با سطح شما هماهنگ باشد. هر درس یک ویدئو، یک متن کوتاه و چند تمرین دارد.</p>';

/**
 * Six paragraphs stand before the list and six after it, so the links lie in the middle of a long
 * text.
 */
const HTML = `
  <h3>پرسش‌های پرتکرار</h3>
  ${PARAGRAPH.repeat(6)}
  <ul>
    <li>پیوند ساده: <a href="https://sorvenda.org/social-networks">شبکه‌های اجتماعی</a></li>
    <li>متن پررنگ در پیوند: <a href="https://example.com/page"><b>صفحه بیرونی</b></a></li>
    <li>پیوند خطرناک: <a href="javascript:alert(1)">برنامه</a></li>
    <li>فهرست درونی <ul><li>یک</li><li>دو</li></ul></li>
  </ul>
  ${PARAGRAPH.repeat(6)}
`;

export function AppHtmlSection() {
  const [message, setMessage] = useState('');
  // Only the first block reports messages. The second has one more word at its very end, which
  // shows whether the text is drawn to its last line.
  return (
    <>
      <Specimens title="HtmlContent" isColumn>
        <HtmlContent content={HTML} onMessage={({ nativeEvent }) => setMessage(nativeEvent.data)} />
        <HtmlContent content={`${HTML} پایان`} />
      </Specimens>
      <Specimens title="message" isColumn>
        <AppText textAlign="left">{message}</AppText>
      </Specimens>
    </>
  );
}
