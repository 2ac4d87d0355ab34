import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { AppButton, type AppButtonProps } from '../button/AppButton';
import type { IconProps } from '../icon/Icon';
import { commonStyles } from '../text/commonStyles';
import { type Theme, useStyledTheme, useTheme } from '../theme/theme';
import { BottomSheetContext } from './BottomSheetContext';
import { BottomSheetHeader } from './BottomSheetHeader';
import { Backdrop } from './OpenedSheet';
import { SheetModal, type SheetModalProps } from './SheetModal';

interface AppBottomSheetProps
  extends Omit<
    SheetModalProps,
    'visible' | 'onLeave' | 'overlay' | 'style' | 'contentContainerStyle' | 'handleIndicatorStyle'
  > {
  visible?: boolean;
  /** Asks the owner to hide the sheet, and tells once more when it has gone. */
  onDropBackPress?: () => void;
  title?: string;
  showCloseButton?: boolean;
  /** Stands at the right of the title. */
  rightIcon?: IconProps;
  /** The content reaches the sheet's edges, but for the system's bar, and keeps its own distance from them. */
  isEdgeToEdge?: boolean;
  actionButtons?: { primary?: AppButtonProps; secondary?: AppButtonProps };
}

const IN_SHEET = { isInSheet: true };

/**
 * A sheet over the screen, open while `visible`. One that the user closed opens again only after
 * `visible` was false.
 */
export function AppBottomSheet({
  visible = false,
  onDropBackPress,
  title,
  showCloseButton = !!title,
  rightIcon,
  isEdgeToEdge = false,
  actionButtons,
  children,
  ...settings
}: AppBottomSheetProps) {
  const styles = useStyledTheme(createAppBottomSheetStyles);

  return (
    <SheetModal
      // A press on a button acts at once, with the keyboard open as well.
      keyboardShouldPersistTaps="handled"
      {...settings}
      visible={visible}
      onLeave={onDropBackPress}
      backdropComponent={Ground}
      style={styles.container}
      handleIndicatorStyle={styles.indicator}
      contentContainerStyle={!isEdgeToEdge && styles.scrolled}
    >
      {(title || showCloseButton) && (
        <BottomSheetHeader
          title={title}
          rightIcon={rightIcon}
          hasCloseButton={showCloseButton}
          onClose={onDropBackPress}
        />
      )}
      <View style={!isEdgeToEdge && styles.content}>
        <BottomSheetContext value={IN_SHEET}>{children}</BottomSheetContext>
      </View>
      {actionButtons && (
        <View style={styles.buttonsRow}>
          {actionButtons.primary && <ActionButton {...actionButtons.primary} />}
          {actionButtons.secondary && <ActionButton {...actionButtons.secondary} />}
        </View>
      )}
    </SheetModal>
  );
}

/** The older kit's sheets lie over pure black. */
function Ground(props: BottomSheetBackdropProps) {
  const { bg } = useTheme().color;
  return <Backdrop {...props} style={[props.style, { backgroundColor: bg.alwaysBlack }]} />;
}

const ActionButton = ({ style, ...button }: AppButtonProps) => (
  <AppButton {...button} style={[commonStyles.flex1, style]} />
);

const createAppBottomSheetStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    container: {
      zIndex: 100,
      paddingTop: spacing.sds_2,
      borderTopLeftRadius: spacing.sds_16,
      borderTopRightRadius: spacing.sds_16,
      backgroundColor: color.bg.primary,
    },
    indicator: { width: 64, height: 4, backgroundColor: color.border.disable },
    scrolled: { paddingBottom: 25 },
    content: { padding: spacing.sds_16 },
    buttonsRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
    },
  });
