/*
 * Shows LinkedIn's sign-in in a sliding modal. The web page reports its visits and failures to
 * `useLinkedinLogin`, which answers through `onSuccess` or `onClose`; the header's arrow and the
 * modal's own close request call `onClose` directly.
 */
import { StyleSheet, View } from 'react-native';
import { WebPage } from '#/platform/WebPage';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { PageSpinner } from '#/widgets/PageSpinner';
import { SorvModal } from '#/widgets/SorvModal';
import { type LinkedinLoginOptions, useLinkedinLogin } from './useLinkedinLogin';

interface LinkedinLoginModalProps extends LinkedinLoginOptions {
  visible: boolean;
}

/** Signs in on LinkedIn's own page. Whoever shows it hides it, on success too. */
export const LinkedinLoginModal = ({ visible, onSuccess, onClose }: LinkedinLoginModalProps) => (
  <SorvModal visible={visible} animationType="slide" onRequestClose={onClose}>
    <LinkedinLogin onSuccess={onSuccess} onClose={onClose} />
  </SorvModal>
);

/**
 * A component of its own, so that the hook's state and clean-up belong to the modal's content and
 * end when that content is unmounted.
 */
function LinkedinLogin({ onSuccess, onClose }: LinkedinLoginOptions) {
  const { address, handleVisit, handleFailure, isExchanging } = useLinkedinLogin({
    onSuccess,
    onClose,
  });

  return (
    <>
      <AppHeader
        back
        onBackPress={onClose}
        options={{ headerTitle: t('login.loginWithLinkedin') }}
      />
      <View style={styles.page}>
        <WebPage address={address} onVisit={handleVisit} onFailure={handleFailure} />
        {isExchanging && <PageSpinner style={styles.overlay} />}
      </View>
    </>
  );
}

/**
 * The overlay covers the page while the code is exchanged. The page stays mounted underneath and
 * shows faintly through the white.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
});
