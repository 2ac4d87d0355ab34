/*
 * Lists a video's key moments as pressable rows, marks the active one, and reports a press by its
 * index. It keeps no playing position of its own: the caller works out activeIndex and does the
 * jump.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { CourseSection } from '#/catalogue/course/CourseSection';
import type { KeyMoment } from '#/core/records/FreeLesson';
import { t } from '#/texts/t';
import { PictureRow } from './PictureRow';

interface KeyMomentsProps {
  /**
   * An empty list still draws the section with its title.
   */
  moments: readonly KeyMoment[];
  /**
   * A position in moments. A value that matches no row, such as -1, simply leaves them all
   * unmarked.
   */
  activeIndex: number;
  /**
   * Receives the index and not the start time, so the caller must look it up in the same list, in
   * the same order.
   */
  onPress: (index: number) => void;
}

/** The places in the video that are worth a jump. */
export function KeyMoments({ moments, activeIndex, onPress }: KeyMomentsProps) {
  // The start badge is guarded with a double negation because an empty string left as the result
  // would be a child of a View, and React Native accepts text only inside a text component.
  const styles = useStyledTheme(createKeyMomentsStyles);
  return (
    <CourseSection title={t('freeCourse.courseKeyMoments')}>
      {moments.map(({ title, thumbnail, start }, index) => (
        <Pressable
          // The moments of a video never change their order.
          key={String(index)}
          role="button"
          aria-current={index === activeIndex}
          onPress={() => onPress(index)}
        >
          <PictureRow
            picture={thumbnail}
            pictureWidth={100}
            title={title}
            isActive={index === activeIndex}
          >
            {!!start && (
              <View style={styles.start}>
                <AppText variant="Body_xxsm" color="onBrandLight" numberOfLines={1}>
                  {start}
                </AppText>
              </View>
            )}
          </PictureRow>
        </Pressable>
      ))}
    </CourseSection>
  );
}

const createKeyMomentsStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    start: {
      paddingHorizontal: spacing.sds_8,
      paddingVertical: spacing.sds_2,
      borderRadius: radius.full,
      backgroundColor: color.bg.brandLight,
    },
  });
