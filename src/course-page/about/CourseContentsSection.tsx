/*
 * Shows the lines that getCourseContents derives from the product, each as a dotted icon with a
 * text, and cuts the list short until the button is pressed. Opening goes one way: nothing sets
 * the state back, and the button disappears with the press.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CourseSection } from '#/catalogue/course/CourseSection';
import { MoreButton } from '#/catalogue/course/MoreButton';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';
import { DottedIcon } from './DottedIcon';
import { getCourseContents } from './getCourseContents';

/**
 * With six lines nothing is hidden and no button appears; with seven, the button brings out the
 * last one.
 */
const SHOWN_AT_FIRST = 6;

/** All that comes with a course, the last of it behind a button. */
export function CourseContentsSection({ product }: { product: Product }) {
  const styles = useStyledTheme(createContentsStyles);
  // Once true, the end of the slice is undefined, which means up to the end of the list.
  const [isExpanded, setIsExpanded] = useState(false);
  // The icon is the React key of a line, so two lines with the same icon would clash. The list has
  // at least one line, as the one about questions doesn't depend on the product.
  const lines = getCourseContents(product);

  return (
    <CourseSection title={t('product.contentTitle')}>
      <View>
        {lines.slice(0, isExpanded ? undefined : SHOWN_AT_FIRST).map(({ icon, text }) => (
          <View key={icon} style={styles.line}>
            <DottedIcon name={icon} color="brand" dotColor="brandLight" />
            <AppText variant="Body_sm" color="secondary" style={styles.text}>
              {text}
            </AppText>
          </View>
        ))}
      </View>
      {!isExpanded && lines.length > SHOWN_AT_FIRST && (
        <MoreButton onPress={() => setIsExpanded(true)} />
      )}
    </CourseSection>
  );
}

const createContentsStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    line: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingVertical: spacing.sds_10,
    },
    text: { flex: 1 },
  });
