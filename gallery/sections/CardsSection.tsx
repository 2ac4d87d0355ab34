/*
 * Draws the app's own course cards in many states, for a user that can be switched at the top. A
 * table of cases is turned into sample courses, and the same courses go through the grid, vertical
 * and horizontal cards, so one state can be compared across the layouts. The list items at the end
 * have their own samples, for progress, selection and folder actions.
 */
import { AppText, SegmentControl } from 'design-system';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { MyCourseListItem } from '#/catalogue/cards/MyCourseListItem';
import { ProductCardGrid } from '#/catalogue/cards/ProductCardGrid';
import { ProductHorizontalItem } from '#/catalogue/cards/ProductHorizontalItem';
import { ProductHorizontalItemLoader } from '#/catalogue/cards/ProductHorizontalItemLoader';
import { ProductVerticalItem } from '#/catalogue/cards/ProductVerticalItem';
import type { ProductCard } from '#/core/records/ProductCard';
import { CardSurroundings, inform, USERS } from '../CardSurroundings';
import { Specimens } from '../Specimens';
import { sampleCard } from '../sampleCard';

/**
 * Shared by two cases. The one "in words" copies it with is_percent set to false and keeps the
 * other two values.
 */
const campaign = { is_percent: true, discount_value: 30, price_on_festival: 1_050_000 };

/**
 * Each case gives a label and just the fields that set it apart; 'paid' changes nothing. In the
 * bare record, a key set to undefined is still a property of the object, so spreading it would
 * overwrite a default, which leaving the key out would not.
 */
const CASES: [label: string, details: Partial<ProductCard>][] = [
  ['paid', {}],
  ['discount', { price_after_discount: 1_200_000 }],
  ['campaign', { festival_new: campaign, deadline: 183_600 }],
  ['campaign in words', { festival_new: { ...campaign, is_percent: false } }],
  ['in the cart', { id: 7 }],
  ['free', { price: 0, title_short: 'آشنایی با گیت' }],
  ['free video', { price: 0, type: 'video', duration: { minutes: 25, in_minutes: 25 } }],
  ['recording', { status: 'recording', hasCertificate: false, duration: undefined }],
  ['recording, awaited', { status: 'recording', is_notify_on_publish: true }],
  ['owned', { is_buy: true }],
  ['owned, 40 %', { is_buy: true, watchTime_Percent: 40 }],
  ['owned, 100 %', { is_buy: true, watchTime_Percent: 100, is_favorite: true }],
  ['bare record', { instructors: undefined, duration: undefined, price: undefined, png_image: '' }],
];

/**
 * The position gives the id, so the first case asks for 101 and the thirteenth for 113. That keeps
 * them apart from the small numbers used for the single samples below. 'in the cart' also passes
 * an id of 7 among its details.
 */
const courses = CASES.map(([, details], index) => sampleCard(index + 101, details));

export function CardsSection() {
  // Handed to CardSurroundings, which wraps all the cards, so one switch applies to the whole
  // section.
  const [user, setUser] = useState<(typeof USERS)[number]>('guest');

  // Takes the drawing function and puts a caption above each card. The caption is found by index,
  // which holds because `courses` is mapped from CASES in the same order. The key is the item's
  // id, so two cases must not share one.
  const labelled = (draw: (item: ProductCard) => ReactNode) =>
    courses.map((item, index) => (
      <View key={item.id}>
        <AppText variant="Body_xxsm" color="tertiary" textAlign="center">
          {CASES[index]?.[0]}
        </AppText>
        {draw(item)}
      </View>
    ));

  return (
    <CardSurroundings user={user}>
      <Specimens title="The user">
        <SegmentControl
          items={USERS.map((key) => ({ key, label: key }))}
          value={user}
          onChange={setUser}
        />
      </Specimens>
      <Specimens title="ProductCardGrid">
        {labelled((item) => (
          <ProductCardGrid course={item} />
        ))}
        <ProductCardGrid course={sampleCard(1)} renderSubscriptionFooter />
      </Specimens>
      <Specimens title="ProductVerticalItem">
        {labelled((item) => (
          <ProductVerticalItem course={item} />
        ))}
      </Specimens>
      <Specimens title="ProductHorizontalItem" isColumn>
        {labelled((item) => (
          <ProductHorizontalItem course={item} />
        ))}
        <ProductHorizontalItemLoader />
      </Specimens>
      <Specimens title="MyCourseListItem" isColumn>
        {[0, 40, 100].map((watch_percent) => (
          <MyCourseListItem
            key={watch_percent}
            item={sampleCard(watch_percent, { watch_percent })}
            onAddToFolder={(id) => inform(`add ${id}`)}
          />
        ))}
        {[false, true].map((isSelected) => (
          <MyCourseListItem
            key={String(isSelected)}
            item={sampleCard(3)}
            folderAction="select"
            isSelected={isSelected}
            hideProgress
            hideFooterAction
          />
        ))}
        <MyCourseListItem item={sampleCard(4)} folderAction="remove" />
      </Specimens>
    </CardSurroundings>
  );
}
