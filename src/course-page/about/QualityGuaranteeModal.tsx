/*
 * Shows the guarantee's picture, an introduction, two benefits and the numbered conditions inside
 * a PageModal. The content is fixed apart from theme and language texts; the two props go straight
 * on to PageModal.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { BenefitRow } from '#/widgets/BenefitRow';
import { PageModal } from '#/widgets/PageModal';
import { GuaranteePicture } from './GuaranteePicture';

interface QualityGuaranteeModalProps {
  /**
   * Held by the owner: no state is kept here, so the owner has to answer `onClose` by changing
   * this flag.
   */
  visible: boolean;
  onClose: () => void;
}

/** The terms of the quality guarantee, over the whole screen. */
export function QualityGuaranteeModal({ visible, onClose }: QualityGuaranteeModalProps) {
  const styles = useStyledTheme(createGuaranteeModalStyles);
  return (
    <PageModal
      visible={visible}
      label={t('product.qualityGuaranteeTitle')}
      onClose={onClose}
      contentStyle={styles.content}
    >
      <View style={styles.picture}>
        <GuaranteePicture />
      </View>
      <AppText variant="Headline_xsm" style={styles.line}>
        {t('product.qualityGuaranteeModalIntro')}
      </AppText>
      <BenefitRow text={t('product.qualityGuaranteeOption1')} textStyle={styles.line} />
      <BenefitRow
        text={t('product.qualityGuaranteeOption2')}
        style={styles.lastBenefit}
        textStyle={styles.line}
      />
      <AppText variant="Headline_xsm">{t('product.qualityGuaranteeModalConditionsTitle')}</AppText>
      {CONDITIONS.map((number) => (
        <AppText key={number} color="secondary" style={styles.condition}>
          {number}. {t(`product.qualityGuaranteeCondition${number}`)}
        </AppText>
      ))}
    </PageModal>
  );
}

/**
 * Each number is printed and also completes the key of its text, so a seventh needs a text under
 * `qualityGuaranteeCondition7`. `as const` keeps the numbers as literal types, which lets the
 * compiler check the keys built from them. The list may stand below the component because it is
 * read on render, after the module has been evaluated.
 */
const CONDITIONS = [1, 2, 3, 4, 5, 6] as const;

/**
 * `line` is shared by the introduction and both benefits, which gives them one line height. The
 * bottom margin of the last benefit sets the conditions apart from what stands above.
 */
const createGuaranteeModalStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { paddingHorizontal: spacing.sds_24, paddingBottom: spacing.sds_32 },
    picture: {
      alignItems: 'flex-end',
      marginTop: spacing.sds_32,
      marginRight: spacing.sds_16,
      marginBottom: spacing.sds_24,
    },
    line: { lineHeight: 28 },
    lastBenefit: { marginBottom: spacing.sds_24 },
    condition: { marginTop: spacing.sds_8 },
  });
