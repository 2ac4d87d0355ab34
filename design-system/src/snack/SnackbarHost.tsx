import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Snackbar } from './Snackbar';
import { type SnackOptions, setSnackbarListener } from './snackService';

interface ShownSnack {
  number: number;
  options: SnackOptions;
  visible: boolean;
}

/**
 * Draws the snacks of `showSnack`. Mounted once, beside the navigator, so that its layer covers
 * every screen and sheet.
 */
export function SnackbarHost() {
  const [snack, setSnack] = useState<ShownSnack>();
  const count = useRef(0);
  const drawnNumber = useRef(0);

  useEffect(() => {
    setSnackbarListener((options) => {
      if (options) {
        count.current += 1;
        setSnack({ number: count.current, options, visible: true });
      } else {
        setSnack((current) => current && { ...current, visible: false });
      }
    });
    return () => setSnackbarListener(undefined);
  }, []);

  const end = () => {
    setSnack(undefined);
    snack?.options.onDismiss?.();
  };

  useEffect(() => {
    if (!snack) return;
    const wasDrawn = drawnNumber.current === snack.number;
    drawnNumber.current = snack.number;
    // Hidden in the same breath as it was shown, it has no way out to tell of.
    if (!snack.visible && !wasDrawn) end();
  }, [snack]);

  if (!snack) return null;
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <Snackbar
        // A new snack starts afresh: nothing of the replaced one may act on it.
        key={snack.number}
        {...snack.options}
        visible={snack.visible}
        onDismiss={end}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9999 },
});
