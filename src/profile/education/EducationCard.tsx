import { Pressable, StyleSheet, View } from 'react-native';
import type { EducationEntry } from '#/core/records/UserProfile';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import type { PickerItem } from '#/widgets/sheets/DataPicker';
import { writeMonth } from './jalaliDates';

interface EducationCardProps {
  data: EducationEntry;
  degreeData: readonly PickerItem[];
  educationData: readonly PickerItem[];
  onMorePress: (entry: EducationEntry) => void;
}

export function EducationCard({
  data,
  degreeData,
  educationData,
  onMorePress,
}: EducationCardProps) {
  const styles = useStyledTheme(createEducationStyles);
  const titleIn = (items: readonly PickerItem[], id?: string) =>
    items.find((item) => item.id === id)?.title ?? '';
  const title = `${titleIn(degreeData, data.degree)} ${titleIn(educationData, data.field)}`.trim();
  const start = writeMonth(data.start_date);

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <NativeAppText variant="Subheadline02" color="title" style={styles.title}>
          {title}
        </NativeAppText>
        <Pressable
          role="button"
          aria-label={t('profile.options')}
          hitSlop={14}
          onPress={() => onMorePress(data)}
        >
          <Icon name="ellipsis-vertical" />
        </Pressable>
      </View>
      {!!data.name && <NativeAppText color={styles.name.color}>{data.name}</NativeAppText>}
      {!!start && (
        <NativeAppText variant="Caption01" forcePersianNumbers>
          {t('profile.studyPeriod', { start, end: writeMonth(data.end_date) || t('profile.now') })}
        </NativeAppText>
      )}
    </View>
  );
}

const createEducationStyles = ({ color, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sizeSpacing2,
      padding: spacing.sizeSpacing4,
      borderWidth: 1,
      borderColor: color.education.border,
      borderRadius: radii.sizeRadiiXl,
    },
    header: { flexDirection: 'row-reverse', gap: spacing.sizeSpacing3 },
    title: { flex: 1 },
    name: { color: color.education.primary },
  });
