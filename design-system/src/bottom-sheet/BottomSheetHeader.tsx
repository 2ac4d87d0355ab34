/*
 * Draws the top row of a sheet: the title with an optional icon beside it, and a button that
 * closes the sheet. It reaches the sheet through the library's context, so it must be rendered
 * inside one. The icon belongs to the title and isn't shown without it.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import Icon, { type IconProps } from '../icon/Icon';
import { CloseButton } from '../icon-button/CloseButton';
import { TitleText } from '../layer/TitleText';
import { type Theme, useStyledTheme } from '../theme/theme';

interface BottomSheetHeaderProps {
  title?: string;
  rightIcon?: IconProps;
  hasCloseButton: boolean;
  onClose?: () => void;
}

export function BottomSheetHeader({
  title,
  rightIcon,
  hasCloseButton,
  onClose,
}: BottomSheetHeaderProps) {
  const styles = useStyledTheme(createBottomSheetHeaderStyles);
  const sheet = useBottomSheet();

  return (
    <View style={styles.header}>
      {title && (
        <View style={styles.titleContainer}>
          {rightIcon && <Icon {...rightIcon} />}
          <TitleText variant="Headline_sm" style={styles.title}>
            {title}
          </TitleText>
        </View>
      )}
      {hasCloseButton && (
        <CloseButton
          size={18}
          color="secondary"
          hitSlop={24}
          onPress={() => {
            // Starts the slide at once, without waiting for the owner to render again.
            sheet.close();
            // The owner is told here and, in `AppBottomSheet`, once more when the sheet has gone,
            // so its handler must bear being called twice.
            onClose?.();
          }}
        />
      )}
    </View>
  );
}

/**
 * Both rows are reversed, so in a left-to-right layout the title, though first in the markup,
 * stands at the right.
 */
const createBottomSheetHeaderStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingTop: spacing.sds_8,
      paddingBottom: spacing.sds_16,
      paddingRight: spacing.sds_16,
      paddingLeft: spacing.sds_24,
      borderBottomWidth: 1,
      borderColor: color.border.divider,
    },
    titleContainer: {
      flexShrink: 1,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
    },
    title: { flexShrink: 1 },
  });
