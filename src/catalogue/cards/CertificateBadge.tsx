import { AppBadge } from 'design-system';
import { StyleSheet } from 'react-native';
import { t } from '#/texts/t';

/** Tells on a card that the course ends with a certificate. */
export const CertificateBadge = () => (
  <AppBadge
    label={t('course.certificate')}
    color="brand"
    variant="light"
    iconRight="Medal"
    appearance="rounded"
    size="xsm"
    style={styles.badge}
  />
);

const styles = StyleSheet.create({ badge: { alignSelf: 'flex-end' } });
