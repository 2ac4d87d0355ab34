/*
 * Shows what pages are put together from: headers, pagination, product images, lists of questions
 * and the placeholder for a failed request. The three paginations share one page number, so moving
 * in one moves the others.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AppHeader } from '#/widgets/AppHeader';
import { ErrorPlaceholder } from '#/widgets/ErrorPlaceholder';
import { DropDownBox } from '#/widgets/older-kit/DropDownBox';
import { Icon } from '#/widgets/older-kit/Icon';
import { Pagination } from '#/widgets/older-kit/Pagination';
import { ProductImage } from '#/widgets/ProductImage';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { Specimens } from '../Specimens';

/**
 * The fragment `#.svg` is no part of the drawing; it only makes the address end like that of an
 * SVG file. The colour is a name because an unencoded `#` in the drawing would start the fragment
 * too early.
 */
const drawing =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 3 2"><circle cx="1.5" cy="1" r="1" fill="teal"/></svg>#.svg';

/**
 * One `DropDownBox` gets these as plain text; the other gets them wrapped in HTML.
 */
const questions = [
  { question: 'آیا پس از پایان دوره گواهینامه می‌گیرم؟', answer: 'بله، پس از قبولی در آزمون.' },
  { question: 'دوره‌ها چه مدت در دسترس هستند؟', answer: 'همیشه؛ حتی بدون اینترنت.' },
];

export function AppPageSection() {
  // Page 4 of 10 leaves pages on both sides.
  const [page, setPage] = useState(4);
  const pages = { currentPage: page, totalPages: 10, onPageChange: setPage };

  // The drawing is 3 by 2 and its box 150 by 84, so the two modes differ visibly: `cover` makes it
  // 150 by 100 and cuts 16 off the height, `contain` makes it 126 by 84 and leaves 24 of the width
  // empty. The filled question lists do without a `FlatList`, as the gallery already puts the
  // section in a `ScrollView` and React Native warns about such nesting. The last one shows empty
  // data.
  return (
    <>
      <Specimens title="AppHeader, ScreenHeader" isColumn>
        <AppHeader back options={{ headerTitle: 'جزئیات سفارش' }} />
        <AppHeader
          back
          textAlign="right"
          options={{ headerTitle: 'جزئیات سفارش' }}
          leftComponent={() => <Icon name="ellipsis" />}
        />
        <ScreenHeader title="دوره‌های من" rightElement={<Icon name="plus" />} />
      </Specimens>
      <Specimens title="Pagination" isColumn>
        <Pagination {...pages} />
        <Pagination {...pages} size="md" showLabel={false} />
        <Pagination {...pages} size="lg" showLabel={false} maxVisiblePages={7} />
      </Specimens>
      <Specimens title="ProductImage">
        {(['cover', 'contain'] as const).map((resizeMode) => (
          <View key={resizeMode} style={{ width: 150, height: 84 }}>
            <ProductImage uri={drawing} resizeMode={resizeMode} />
          </View>
        ))}
        <ProductImage aspectRatio={16 / 9} />
      </Specimens>
      <Specimens title="DropDownBox" isColumn>
        <DropDownBox
          title="پرسش‌های پرتکرار"
          data={questions}
          isOpen
          showIndexes
          renderWithFlatList={false}
        />
        <DropDownBox
          data={questions.map(({ question, answer }) => ({
            question: `<p>${question}</p>`,
            answer: `<ul><li>${answer}</li><li><a href="https://example.com">بیشتر بخوانید</a></li></ul>`,
          }))}
          renderAsHtml
          renderWithFlatList={false}
        />
        <DropDownBox data={[]} />
      </Specimens>
      <Specimens title="ErrorPlaceholder" isColumn>
        <ErrorPlaceholder reqFailed />
      </Specimens>
    </>
  );
}
