/*
 * Lets a person choose the video quality and whether downloads wait for Wi-Fi, and shows how full
 * the phone is. Both controls take their state from useOfflineSettings and hand changeSettings
 * just the field that changes. The disk figures are local state, read apart from the settings.
 */
import { ButtonGroup, type Theme, useStyledTheme } from 'design-system';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { FilterOptionsItem } from '#/widgets/FilterOptionsItem';
import { type DiskStats, getDiskStats } from '../files/getDiskStats';
import type { LessonQuality } from '../records/OfflineSettings';
import { useOfflineSettings } from '../useOfflineSettings';
import { MemoryUsage } from './MemoryUsage';

const QUALITIES: { id: LessonQuality; label: string }[] = [
  { id: '480', label: t('offlineMode.480p') },
  { id: '720', label: t('offlineMode.720p') },
];

/** How lessons are downloaded, and how much room they take. */
export function DownloadManagementScreen() {
  const styles = useStyledTheme(createDownloadManagementScreenStyles);
  const { settings, changeSettings } = useOfflineSettings();
  const [stats, setStats] = useState<DiskStats | null>(null);

  // Runs after the first render and again whenever the settings object is another one. A failed
  // reading is only logged, so the former figures stay, or null if there were none.
  useEffect(() => {
    getDiskStats().then(setStats, (error) => console.warn('Error reading df:', error));
  }, [settings]);

  // The memory bar is left out until a reading has arrived, and also when its total is 0.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <FilterOptionsItem
        title={t('offlineMode.videoQuality')}
        iconName="Video"
        defaultState={false}
      >
        <ButtonGroup
          rtl
          variant="outline"
          items={QUALITIES.map((quality) => ({
            ...quality,
            onClick: () => changeSettings({ quality: quality.id }),
          }))}
          selectedId={settings.quality}
          style={styles.qualities}
          itemStyle={styles.quality}
        />
      </FilterOptionsItem>
      <FilterOptionsItem
        title={t('offlineMode.downloadOnlyWiFi')}
        iconName="DangerCircle"
        type="switch"
        switchValue={settings.wifiOnly}
        onChangeSwitchValue={(wifiOnly) => changeSettings({ wifiOnly })}
      />
      {stats && stats.total > 0 && <MemoryUsage label={t('offlineMode.phoneMemory')} {...stats} />}
    </ScrollView>
  );
}

/**
 * With flex 1 the quality buttons share the stretched row equally.
 */
const createDownloadManagementScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { padding: spacing.sds_16 },
    qualities: { alignSelf: 'stretch' },
    quality: { flex: 1 },
  });
