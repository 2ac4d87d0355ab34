/*
 * Draws one category as a radio button, a picture in a circle above a name. It doesn't hold the
 * choice: the parent says through isActive which one is chosen and learns of a press through
 * onTap. The choice shows in the circle's border and fill and in the colour and weight of the
 * name.
 */
import { AppImage } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { LineDrawing } from '#/widgets/pictures/LineDrawing';
import type { FestivalCategory } from './festivalApi';

interface FestivalCategoryItemProps {
  category: FestivalCategory;
  isActive: boolean;
  /**
   * Gets the whole category, and also when the one pressed is already active.
   */
  onTap: (category: FestivalCategory) => void;
}

/**
 * A category without a picture gets a drawn one, whose colour is that of an active name in either
 * state.
 */
export function FestivalCategoryItem({ category, isActive, onTap }: FestivalCategoryItemProps) {
  const styles = useStyledTheme(createCategoryItemStyles);
  return (
    <Pressable
      role="radio"
      aria-checked={isActive}
      onPress={() => onTap(category)}
      style={styles.item}
    >
      <View style={[styles.circle, isActive && styles.activeCircle]}>
        {category.svg_image ? (
          <AppImage source={category.svg_image} resizeMode="contain" style={styles.picture} />
        ) : (
          <LineDrawing name="shapes" size={40} color={styles.activeName.color} />
        )}
      </View>
      <View style={styles.nameBox}>
        <NativeAppText
          textAlign="center"
          fontSize={14}
          fontWeight={isActive ? '700' : '400'}
          style={isActive ? styles.activeName : styles.name}
        >
          {category.name}
        </NativeAppText>
      </View>
    </Pressable>
  );
}

/**
 * The item's height is fixed, so that items side by side line up: the circle of 64 and the gap of
 * 8 leave 68 of the 140 for the name, and what overflows is cut. Inside the circle the padding
 * leaves 44, or about 41.7 once the active border is drawn, so the picture of 40 fits both ways.
 */
const createCategoryItemStyles = ({ name, color, growWithText, palette }: AppTheme) =>
  StyleSheet.create({
    item: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      minWidth: 100,
      maxWidth: 152,
      height: 140,
      overflow: 'hidden',
    },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 64,
      height: 64,
      padding: 10,
      borderRadius: 32,
      backgroundColor: palette.zinc02,
    },
    activeCircle: {
      borderWidth: 1.14,
      borderColor: palette.primary08,
      backgroundColor: palette.primary01,
    },
    picture: { width: 40, height: 40, backgroundColor: 'transparent' },
    nameBox: { height: growWithText(40), overflow: 'hidden', paddingHorizontal: 8 },
    name: { color: name === 'light' ? '#52565C' : color.text.body },
    activeName: { color: palette.primary06 },
  });
