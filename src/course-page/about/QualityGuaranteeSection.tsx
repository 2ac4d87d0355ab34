/*
 * Draws a card that sums up the guarantee and opens its full terms. The whole card is the button,
 * and one flag links it to the modal: a press sets it, closing the modal clears it. The two
 * benefits use the same texts as in the modal, so a changed wording shows in both places.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { BenefitRow } from '#/widgets/BenefitRow';
import { QualityGuaranteeModal } from './QualityGuaranteeModal';
import { ShieldPicture } from './ShieldPicture';

/** What buyers get back when a course disappoints them; a press shows the terms. */
export function QualityGuaranteeSection() {
  const styles = useStyledTheme(createGuaranteeStyles);
  // The modal stays in the tree all the time and only its `visible` prop follows this flag. It
  // starts false, so the terms are closed when the section first appears.
  const [areTermsShown, setAreTermsShown] = useState(false);

  return (
    <Pressable role="button" onPress={() => setAreTermsShown(true)} style={styles.card}>
      <View style={styles.header}>
        <ShieldPicture />
        <AppText variant="Headline_sm" style={styles.title}>
          {t('product.qualityGuaranteeTitle')}
        </AppText>
        <Icon name="ArrowLeft2" size={24} color="brand" />
      </View>
      <AppText variant="Body_sm" color="secondary">
        {t('product.qualityGuaranteeDescription')}
      </AppText>
      <View style={styles.benefits}>
        <BenefitRow text={t('product.qualityGuaranteeOption1')} />
        <BenefitRow text={t('product.qualityGuaranteeOption2')} />
      </View>
      <QualityGuaranteeModal visible={areTermsShown} onClose={() => setAreTermsShown(false)} />
    </Pressable>
  );
}

/**
 * The title's flex fills the header between the shield and the arrow, which keeps the arrow at the
 * far edge. The arrow has no press handler of its own; it only hints that the card can be pressed.
 */
const createGuaranteeStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_10,
      marginVertical: spacing.sds_24,
      padding: spacing.sds_16,
      borderWidth: border.border_size_1,
      borderColor: color.border.card,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.primary,
    },
    header: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    title: { flex: 1 },
    benefits: { gap: spacing.sds_4 },
  });
