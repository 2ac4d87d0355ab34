/*
 * Shows the sentence that the certificate will bear and has it confirmed before it is generated.
 * usePreCertificate holds the data, the tick and the step, and describeCertificate turns the
 * Persian and English data into the person and the achievement. From the confirmation the user
 * either ticks the box and generates, or goes to the sheet for editing names, whose closing and
 * success are handed back to the hook.
 */
import {
  AppBottomSheet,
  AppButton,
  AppText,
  Checkbox,
  type Theme,
  useStyledTheme,
} from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { PageSpinner } from '#/widgets/PageSpinner';
import { WideButton } from '#/widgets/WideButton';
import { CertificatePersonalInfoEditSheet } from './CertificatePersonalInfoEditSheet';
import { describeCertificate } from './describeCertificate';
import { type PreCertificateOptions, usePreCertificate } from './usePreCertificate';

/** Lets the user check what the certificate will say before it is issued. */
export function ExamPreCertificateSheet(options: PreCertificateOptions) {
  const styles = useStyledTheme(createExamPreCertificateSheetStyles);
  const certificate = usePreCertificate(options);
  // This runs on each render, also while the data is loading and the spinner stands in for the
  // text, so it has to cope with whatever the hook holds by then.
  const { person, achievement } = describeCertificate(certificate.persian, certificate.english);

  // One value, `sheet`, decides between the two, so the confirmation and the editing are never
  // visible together. They are siblings, not nested, because the editing must be able to show
  // while the confirmation is hidden. The button for generating stays disabled until the box is
  // ticked.
  return (
    <>
      <AppBottomSheet
        visible={certificate.sheet === 'confirm'}
        title={t('certificate.confirmInfo')}
        onDropBackPress={certificate.closeConfirmation}
      >
        {certificate.isLoading ? (
          <PageSpinner size={32} style={styles.loading} />
        ) : (
          <View style={styles.content}>
            <AppText>{t('certificate.confirmInfoDesc')}</AppText>
            <View style={styles.box}>
              <AppText>
                <AppText variant="Title_md_demibold">{person}</AppText> {achievement}
              </AppText>
            </View>
            <View style={styles.row}>
              <Checkbox
                checked={certificate.isConfirmed}
                label={t('certificate.confirmInfoCheck')}
                onValueChange={certificate.setIsConfirmed}
                style={styles.check}
              />
              <AppButton
                title={t('common.edit')}
                appearance="text"
                iconRight="Edit"
                onPress={certificate.edit}
              />
            </View>
            <WideButton
              title={t('certificate.confirmAndGenerate')}
              size="xlg"
              disabled={!certificate.isConfirmed}
              inProgress={certificate.isGenerating}
              onPress={certificate.generate}
            />
          </View>
        )}
      </AppBottomSheet>
      <CertificatePersonalInfoEditSheet
        visible={certificate.sheet === 'edit'}
        initialValues={certificate.names}
        onClose={certificate.closeEditing}
        onSuccess={certificate.finishEditing}
      />
    </>
  );
}

/**
 * The padding of 120 above and below the spinner gives the sheet some height before its text is
 * there. `flexShrink` lets a long label beside the box give way, so that the edit button keeps its
 * room in the row.
 */
const createExamPreCertificateSheetStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    loading: { paddingVertical: 120 },
    content: { gap: spacing.sds_16 },
    box: {
      padding: spacing.sds_16,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.secondary,
    },
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.sds_8,
    },
    check: { flexDirection: 'row-reverse', flexShrink: 1 },
  });
