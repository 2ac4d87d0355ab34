import { AppText, ProgressBar } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { getOwnProgress } from '#/catalogue/cards/courseFacts';
import { TextAction } from '#/catalogue/cards/TextAction';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';
import { ProductImage } from '#/widgets/ProductImage';
import { CertificateCard } from './CertificateCard';

interface NtcCertificateListItemProps {
  item: ProductCard;
  onPress: (productId: number) => void;
}

/** A course of the user that still leads to a certificate. */
export function NtcCertificateListItem({ item, onPress }: NtcCertificateListItemProps) {
  const progress = getOwnProgress(item);
  const open = () => onPress(item.id);
  return (
    <CertificateCard
      title={item.title}
      picture={<ProductImage uri={getProductPngImage(item)} style={StyleSheet.absoluteFill} />}
      onPress={open}
    >
      {progress > 0 && <ProgressBar progress={progress} />}
      <View style={styles.row}>
        <TextAction
          title={t(progress > 0 ? 'access.continueLearning' : 'access.startLearning')}
          iconLeft="ArrowLeft"
          onPress={open}
        />
        {progress > 0 && (
          <AppText variant="Body_xxsm" color="secondary" numberOfLines={1} style={styles.progress}>
            {t('common.yourProgress', { n: progress })}
          </AppText>
        )}
      </View>
    </CertificateCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  progress: { flex: 1 },
});
