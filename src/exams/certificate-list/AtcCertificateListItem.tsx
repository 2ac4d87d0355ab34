import { AppImage } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { TextAction } from '#/catalogue/cards/TextAction';
import type { Certificate } from '#/core/records/Certificate';
import { t } from '#/texts/t';
import { getCertificateDownloadUrl } from '../examApi';
import { CertificateCard } from './CertificateCard';

interface AtcCertificateListItemProps {
  item: Certificate;
  onPress: (certId: number | string) => void;
}

/** A certificate that was taken. */
export function AtcCertificateListItem({
  item: { certificate_id: certId = '', course_name },
  onPress,
}: AtcCertificateListItemProps) {
  const open = () => onPress(certId);
  return (
    <CertificateCard
      title={course_name}
      picture={
        <AppImage
          source={getCertificateDownloadUrl(certId)}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
        />
      }
      onPress={open}
    >
      <View style={styles.action}>
        <TextAction title={t('certificate.showCertificate')} iconLeft="ArrowLeft" onPress={open} />
      </View>
    </CertificateCard>
  );
}

const styles = StyleSheet.create({ action: { flexDirection: 'row' } });
