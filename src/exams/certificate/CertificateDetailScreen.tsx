/*
 * Shows one certificate as a picture, with a language switch above and buttons to download and
 * share it below. All state and actions come from useCertificateDetailScreen; the component itself
 * keeps none. The chosen language changes fileURL, which feeds both the picture and the share
 * modal, so the two stay on the same version.
 */
import {
  AppButton,
  AppImage,
  commonStyles,
  SegmentControl,
  type Theme,
  useStyledTheme,
} from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { PageSpinner } from '#/widgets/PageSpinner';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { column } from '../content/column';
import { FooterButton, FooterRow } from '../content/FooterRow';
import { ShareCertificateModal } from '../sharing/ShareCertificateModal';
import { useCertificateDetailScreen } from './useCertificateDetailScreen';

export function CertificateDetailScreen({ route }: ScreenProps<'Certificate'>) {
  const styles = useStyledTheme(createCertificateDetailScreenStyles);
  // While loading is true the spinner replaces the picture alone. The language switch and the
  // footer stay in place, since the address of the picture is built without waiting for a reply.
  // The share modal is part of the tree throughout and opens through its visible flag; it gets the
  // data of both languages but the picture of the selected one.
  const certificate = useCertificateDetailScreen(route.params.certId);

  return (
    <>
      <ScreenHeader
        title={t('certificate.completionCertificate')}
        onBackPress={certificate.onGoBack}
      />
      <View style={[styles.column, styles.languages]}>
        <SegmentControl
          items={certificate.langItems}
          value={certificate.selectedCertificate}
          onChange={certificate.onSelectLang}
          size="xlg"
          variant="brand"
          rtl
        />
      </View>
      {certificate.loading ? (
        <PageSpinner />
      ) : (
        <ScrollView style={commonStyles.flex1} contentContainerStyle={styles.column}>
          <View style={styles.card}>
            <AppImage source={certificate.fileURL} aspectRatio={16 / 9} resizeMode="contain" />
          </View>
        </ScrollView>
      )}
      <FooterRow>
        <AppButton
          title={t('certificate.download')}
          appearance="outline"
          size="xlg"
          inProgress={certificate.downloading}
          onPress={certificate.handleDownload}
        />
        <FooterButton
          title={t('certificate.shareCertificate')}
          iconRight="Share"
          onPress={certificate.onSharePress}
        />
      </FooterRow>
      <ShareCertificateModal
        visible={certificate.showShareModal}
        onClose={certificate.onCloseShareModal}
        certificate={certificate.certificateData}
        certificateEN={certificate.certificateDataEN}
        certificateURL={certificate.fileURL}
      />
    </>
  );
}

/**
 * The shared column limits the width, and the padding is added here because header and footer span
 * the screen. The card clips what would stick out of its rounded corners, while "contain" fits a
 * picture of another shape than 16:9 whole into the frame.
 */
const createCertificateDetailScreenStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    column: { ...column, paddingHorizontal: spacing.sds_16 },
    languages: { paddingVertical: spacing.sds_16 },
    card: {
      overflow: 'hidden',
      padding: spacing.sds_8,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
    },
  });
