/*
 * Draws one storage as a bar split by use, with a legend of names and sizes below. A single list
 * of parts feeds both, so a part has the same colour in the bar and beside its name.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { palette } from '#/widgets/older-kit/theme/palette';
import type { DiskStats } from '../files/getDiskStats';
import { formatBytes } from './formatBytes';

/** A storage as a bar, with what its parts mean. */
export function MemoryUsage({
  label,
  total,
  usedByApp,
  usedByOthers,
  free,
}: DiskStats & { label: string }) {
  const styles = useStyledTheme(createMemoryUsageStyles);
  // Free space has to stay last: the bar leaves out the last part and lets its own background, in
  // the same grey, stand for it. The legend still lists all three.
  const parts = [
    { name: t('common.sorvenda'), bytes: usedByApp, color: palette.primary06 },
    { name: t('offlineMode.otherFiles'), bytes: usedByOthers, color: palette.primary08 },
    { name: t('offlineMode.freeMemory'), bytes: free, color: palette.gray04 },
  ];

  // Widths are shares of the total: 32 GB used out of 128 GB gives 25%.
  return (
    <View style={styles.block}>
      <AppText>{label}</AppText>
      <View style={styles.bar}>
        {parts.slice(0, -1).map(({ name, bytes, color }) => (
          <View key={name} style={{ width: `${(bytes / total) * 100}%`, backgroundColor: color }} />
        ))}
      </View>
      {parts.map(({ name, bytes, color }) => (
        <View key={name} style={styles.row}>
          <View style={[styles.bullet, { backgroundColor: color }]} />
          <AppText variant="Body_sm">{`${name}: ${formatBytes(bytes)}`}</AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * The hidden overflow cuts the square parts to the bar's rounded ends.
 */
const createMemoryUsageStyles = ({ radius, spacing }: Theme) =>
  StyleSheet.create({
    block: { gap: spacing.sds_8, paddingTop: spacing.sds_24 },
    bar: {
      flexDirection: 'row',
      justifyContent: 'flex-end',
      height: 8,
      overflow: 'hidden',
      borderRadius: radius.full,
      backgroundColor: palette.gray04,
    },
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    bullet: { width: 8, height: 8 },
  });
