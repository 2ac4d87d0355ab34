/*
 * Draws a call-to-action button: a dark title and an arrow over the subscription gradient.
 * Everything but the title passes straight through to ShinePressableGradient, so the caller
 * decides the size, the corners and what a press does.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ShinePressableGradient } from '#/widgets/ShinePressableGradient';
import { SUBSCRIPTION_GRADIENT } from './gradients';

interface ActivationButtonProps {
  title: string;
  borderRadius: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const DARK_NAVY = '#061D43';

/** The way to a subscription, in its own colours. */
export function ActivationButton({ title, ...button }: ActivationButtonProps) {
  const styles = useStyledTheme(createActivationButtonStyles);
  return (
    <ShinePressableGradient
      accessibilityLabel={title}
      colors={SUBSCRIPTION_GRADIENT}
      contentStyle={styles.content}
      {...button}
    >
      <AppText variant="Button_md" color={DARK_NAVY}>
        {title}
      </AppText>
      <Icon name="ArrowLeft2" size={20} color={DARK_NAVY} />
    </ShinePressableGradient>
  );
}

/**
 * The content fills the button's full height, so the height itself has to come from the caller's
 * style, such as 48 in the plan sheet.
 */
const createActivationButtonStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ content: { height: '100%', gap: spacing.sds_8 } });
