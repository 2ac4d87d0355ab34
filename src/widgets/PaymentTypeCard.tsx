import { AppImage, AppText, Icon, type IconName, type Theme, useStyledTheme } from 'design-system';
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface PaymentTypeCardProps {
  title: string;
  description?: string;
  icon?: IconName;
  /** Stands in for the icon. */
  image?: ComponentProps<typeof AppImage>['source'];
  /** Draws the control at the left end: a radio, a switch. It needs a label of its own. */
  leftComponent?: () => ReactNode;
  active?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** One way to pay, and whether it is chosen. */
export function PaymentTypeCard({
  title,
  description,
  icon,
  image,
  leftComponent,
  active = false,
  disabled = false,
  onPress,
  wrapperStyle,
}: PaymentTypeCardProps) {
  const styles = useStyledTheme(createPaymentTypeCardStyles);
  const stateColor = disabled ? 'disable' : active ? 'brand' : undefined;
  const Card = onPress && !disabled ? Pressable : View;

  return (
    <Card
      // Screen readers and keyboards get the control alone, which does the same.
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={[styles.card, wrapperStyle]}
    >
      {icon ? (
        <Icon name={icon} size={24} color={stateColor ?? 'tertiary'} />
      ) : (
        image && <AppImage source={image} resizeMode="contain" style={styles.image} />
      )}
      <View style={styles.texts}>
        <AppText variant="Title_sm" color={stateColor ?? 'primary'}>
          {title}
        </AppText>
        {!!description && (
          <AppText variant="Body_xsm" color={disabled ? 'disable' : 'secondary'}>
            {description}
          </AppText>
        )}
      </View>
      {leftComponent?.()}
    </Card>
  );
}

const createPaymentTypeCardStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    card: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_6 },
    image: { width: 32, height: 32 },
    texts: { flex: 1 },
  });
