/*
 * Shows a text cut to a few lines with a button that unfolds it. One boolean drives everything:
 * the line limit, the button's band and the margin that makes room for it all go together when it
 * turns true.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { plainTextOf } from '#/core/html/plainTextOf';
import { t } from '#/texts/t';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';

interface ExpandableTextProps {
  /** HTML or plain; only its words are shown. */
  text: string;
  maxLines?: number;
}

/** The beginning of a text, until it is unfolded for good. */
export function ExpandableText({ text, maxLines = 3 }: ExpandableTextProps) {
  const styles = useStyledTheme(createExpandableTextStyles);
  const [isOpen, setIsOpen] = useState(false);
  // Runs of whitespace, line breaks included, become one space, so a blank line in the source
  // can't use up one of the few lines shown.
  return (
    <View style={!isOpen && styles.folded}>
      <NativeAppText numberOfLines={isOpen ? undefined : maxLines}>
        {plainTextOf(text).replace(/\s+/g, ' ')}
      </NativeAppText>
      {!isOpen && (
        <View style={styles.band}>
          <AppButton
            title={t('profile.more')}
            iconLeft="chevron-down"
            variant="text"
            onPress={() => setIsOpen(true)}
            style={styles.button}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The band is 52 high and starts 32 below the box, so it fills the folded margin and covers the
 * lowest 20 of the text. Appending CC as alpha needs color.background to be a six-digit hex
 * colour.
 */
const createExpandableTextStyles = ({ color }: AppTheme) =>
  StyleSheet.create({
    folded: { marginBottom: 32 },
    button: { alignSelf: 'center' },
    band: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: -32,
      height: 52,
      alignItems: 'center',
      justifyContent: 'center',
      // Eighty percent opaque.
      backgroundColor: `${color.background}CC`,
    },
  });
