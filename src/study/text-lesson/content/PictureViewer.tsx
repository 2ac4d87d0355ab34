/*
 * Shows one picture over a dimmed screen in a modal. It keeps no open state: the owner opens it by
 * giving an address and closes it by taking the address away.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { t } from '#/texts/t';
import { ZoomablePicture } from '#/widgets/pictures/ZoomablePicture';
import { SorvModal } from '#/widgets/SorvModal';

interface PictureViewerProps {
  /** Shows itself while there is one. */
  address?: string;
  /**
   * Must clear the address, or the picture stays. A tap, a swipe down and the modal's own close
   * request all end here.
   */
  onClose: () => void;
}

/** A picture of a lesson by itself; a tap or a swipe down leaves it. */
export function PictureViewer({ address, onClose }: PictureViewerProps) {
  // Read by a hook, so a rotation resizes the picture: a window 800 high gives it 560.
  const { width, height } = useWindowDimensions();
  return (
    <SorvModal
      transparent
      statusBarTranslucent
      visible={!!address}
      label={t('access.picture')}
      onRequestClose={onClose}
    >
      <View style={styles.screen}>
        <View style={{ height: height * 0.7 }}>
          {address && (
            <ZoomablePicture
              address={address}
              width={width}
              onSwipeDown={onClose}
              onTap={onClose}
            />
          )}
        </View>
      </View>
    </SorvModal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.85)' },
});
