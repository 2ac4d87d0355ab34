import { useEffect, useState } from 'react';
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

  useEffect(() => {
    setSnackbarListener((options) =>
      setSnack((current) => {
        if (!options) return current && { ...current, visible: false };
        return { number: (current?.number ?? 0) + 1, options, visible: true };
      }),
    );
    return () => setSnackbarListener(undefined);
  }, []);

  if (!snack) return null;
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <Snackbar
        // A new snack starts afresh: nothing of the replaced one may act on it.
        key={snack.number}
        {...snack.options}
        visible={snack.visible}
        onDismiss={() => {
          setSnack(undefined);
          snack.options.onDismiss?.();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9999 },
});
