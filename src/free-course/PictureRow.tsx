/*
 * Sets a framed 16:9 picture at the right and, to its left, a title of up to two lines with the
 * caller's detail below. Key moments and related courses share it and differ in picture width and
 * detail.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductImage } from '#/widgets/ProductImage';

interface PictureRowProps {
  picture?: string;
  /**
   * The height follows from the aspect ratio: 112 wide gives 112 × 9 / 16 = 63 high.
   */
  pictureWidth: number;
  title?: string;
  /**
   * Changes the border's colour and not its width, so a row does not shift when it becomes active.
   * The active style must come after the base style in the array for its colour to win.
   */
  isActive?: boolean;
  children: ReactNode;
}

/** A wide picture with a title and a detail beside it. */
export function PictureRow({
  picture,
  pictureWidth,
  title,
  isActive = false,
  children,
}: PictureRowProps) {
  const styles = useStyledTheme(createPictureRowStyles);
  return (
    <View style={styles.row}>
      <View style={[styles.picture, { width: pictureWidth }, isActive && styles.active]}>
        <ProductImage uri={picture} style={StyleSheet.absoluteFill} />
      </View>
      <View style={styles.texts}>
        <AppText variant="Title_xsm" numberOfLines={2}>
          {title}
        </AppText>
        {children}
      </View>
    </View>
  );
}

/**
 * texts takes the width beside the picture, and flex-end holds the title and the detail against
 * the right, next to it.
 */
const createPictureRowStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    picture: {
      aspectRatio: 16 / 9,
      overflow: 'hidden',
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded4,
      backgroundColor: color.bg.tertiary,
    },
    active: { borderColor: color.border.brand },
    texts: { flex: 1, alignItems: 'flex-end', gap: spacing.sds_4 },
  });
