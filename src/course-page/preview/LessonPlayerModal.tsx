/*
 * Slides a list of trial lessons in below the player and lets visitors pick one, from the list or
 * with the button for the next. The choice isn't kept here: the active index comes in as a prop,
 * and a press goes out through onLessonSelect. Refs hold the list and the measured top of its
 * rows, from which the active lesson is scrolled into sight. That happens both when the index
 * changes and when the active row is laid out.
 */
import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { Keyframe } from 'react-native-reanimated';
import { getPlayerHeight, PRODUCT_HEADER_HEIGHT } from '#/catalogue/course/productInfoLayout';
import type { PreviewStep } from '#/core/records/PreviewCollection';
import { t } from '#/texts/t';
import { PreviewLessonRow } from './PreviewLessonRow';

interface LessonPlayerModalProps {
  visible: boolean;
  lessons: readonly PreviewStep[];
  /**
   * Counted from 0; the highlighted row, the next lesson and the counter all follow from it.
   */
  activeLessonIndex: number;
  onLessonSelect: (lesson: PreviewStep, index: number) => void;
}

/** Of the list, over the lesson that plays: the one before stays in sight. */
const ROOM_ABOVE = 56;

const inPlace = { transform: [{ translateY: 0 }] };
const below = { transform: [{ translateY: 600 }] };
/**
 * The slide takes 220 ms, less than the 350 ms that usePageVideo waits before it plays the first
 * lesson.
 */
const slideUp = new Keyframe({ from: below, to: inPlace }).duration(220);
const slideDown = new Keyframe({ from: inPlace, to: below }).duration(220);

/** The lessons that visitors may try, under the player. The page's ways back close it. */
export function LessonPlayerModal({
  visible,
  lessons,
  activeLessonIndex,
  onLessonSelect,
}: LessonPlayerModalProps) {
  const styles = useStyledTheme(createLessonPlayerModalStyles);
  const window = useWindowDimensions();
  // Doubles as the number shown in the footer. With the second of two lessons active it is 2: the
  // counter stands at 2 of 2, `next` is undefined and the button is disabled.
  const nextIndex = activeLessonIndex + 1;
  const next = lessons[nextIndex];

  const list = useRef<ScrollView>(null);
  // Kept in a ref, as a new measurement needs no render. The entries outlast a closed panel and
  // are overwritten by index when rows are laid out again.
  const tops = useRef(new Map<number, number>());
  // A row whose top is at 200 scrolls the list to 144, which leaves 56 above it. A row not yet
  // measured counts as lying at 0.
  const showActive = (animated: boolean) => {
    const top = tops.current.get(activeLessonIndex) ?? 0;
    list.current?.scrollTo({ y: top - ROOM_ABOVE, animated });
  };
  // Only a new index may scroll here. showActive is a new function on each render, so as a
  // dependency it would pull the list back whenever the panel renders. While the panel is closed
  // the ref is null and nothing happens.
  useEffect(() => showActive(true), [activeLessonIndex]);

  // Stands after the hooks, which must run in the same order whether or not the panel shows.
  // Taking the view away sets off slideDown.
  if (!visible) return null;
  return (
    <Animated.View
      entering={slideUp}
      exiting={slideDown}
      style={[styles.panel, { top: PRODUCT_HEADER_HEIGHT + getPlayerHeight(window) }]}
    >
      <ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.lessons}
      >
        {lessons.map((lesson, index) => (
          <PreviewLessonRow
            key={lesson.id}
            lesson={lesson}
            isActive={index === activeLessonIndex}
            onPress={() => onLessonSelect(lesson, index)}
            onLayout={({ nativeEvent }) => {
              // On opening, rows report their place after they are drawn, when the effect may have
              // found nothing measured. The active row therefore scrolls the list itself, without
              // animation, as the panel is still sliding in.
              tops.current.set(index, nativeEvent.layout.y);
              if (index === activeLessonIndex) showActive(false);
            }}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <AppText color="secondary">
          {t('course.lessonPreviewCount', { current: nextIndex, total: lessons.length })}
        </AppText>
        <AppButton
          title={t('course.nextVideo')}
          appearance="text"
          size="lg"
          iconLeft="ArrowLeft2"
          disabled={!next}
          onPress={() => next && onLessonSelect(next, nextIndex)}
        />
      </View>
    </Animated.View>
  );
}

/**
 * The panel's top is set inline, since it changes with the size of the window.
 */
const createLessonPlayerModalStyles = ({ border, color, shadow, spacing }: Theme) =>
  StyleSheet.create({
    panel: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      borderTopWidth: border.border_size_1,
      borderColor: color.border.default,
      backgroundColor: color.bg.primary,
      // As high as the purchase bar, which Android would else draw over the panel.
      ...shadow['shadow-brand-sm'],
    },
    lessons: { padding: spacing.sds_8, gap: spacing.sds_4 },
    footer: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: spacing.sds_8,
      paddingLeft: spacing.sds_4,
      paddingRight: spacing.sds_16,
      borderTopWidth: border.border_size_1,
      borderColor: color.border.divider,
    },
  });
