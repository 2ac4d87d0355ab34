/*
 * Draws a bordered box of three rows, each with an icon on a tinted plate and a translated text.
 * The outer component reads the formatted product count and puts it into the first text alone; the
 * rows receive finished strings and hold no state. Both components build their styles with the one
 * factory at the end, so a change there can reach the box and the rows alike.
 */
import { AppText, Icon, type IconName, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { useFormattedProductCount } from '#/cart/productCount';
import { t } from '#/texts/t';
import { Plate } from '#/widgets/Plate';
import { column } from './column';

/** The three reasons that count most. */
export function SubscriptionFeatures() {
  const styles = useStyledTheme(createSubscriptionFeaturesStyles);
  const n = useFormattedProductCount();
  return (
    <View style={styles.section}>
      <View style={styles.box}>
        <FeatureItem icon="Play" label={t('subscription.feature1', { n })} />
        <FeatureItem icon="Medal" label={t('subscription.feature2')} />
        <FeatureItem icon="Documentpencil" label={t('subscription.feature3')} />
      </View>
    </View>
  );
}

function FeatureItem({ icon, label }: { icon: IconName; label: string }) {
  const styles = useStyledTheme(createSubscriptionFeaturesStyles);
  return (
    <View style={styles.feature}>
      <Plate size={44} color="brandLight" radius={12}>
        <Icon name={icon} size={24} color="brand" />
      </Plate>
      <AppText variant="Title_md_medium" style={styles.label}>
        {label}
      </AppText>
    </View>
  );
}

/**
 * The plate is written first, and the reversed row moves it to the opposite end. `flex: 1` gives
 * the label the width that is left, so a long text wraps instead of running out of the box.
 */
const createSubscriptionFeaturesStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    section: { paddingHorizontal: spacing.sds_16 },
    box: {
      ...column,
      gap: spacing.sds_16,
      padding: spacing.sds_16,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded16,
    },
    feature: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_12 },
    label: { flex: 1 },
  });
