import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { ShowAllBtn } from './ShowAllBtn';

interface SectionHeaderProps {
  title: string;
  subtitle?: string;
  /** Without it the header has no button. */
  onClickSeeAll?: () => void;
  seeAllText?: string;
}

export function SectionHeader({ title, subtitle, onClickSeeAll, seeAllText }: SectionHeaderProps) {
  const styles = useStyledTheme(createSectionHeaderStyles);
  return (
    <View style={styles.header}>
      {onClickSeeAll && <ShowAllBtn title={title} text={seeAllText} onClick={onClickSeeAll} />}
      <View style={styles.texts}>
        <AppText role="heading" variant="Headline_md" numberOfLines={2}>
          {title}
        </AppText>
        {subtitle && (
          <AppText variant="Body_sm" color="secondary">
            {subtitle}
          </AppText>
        )}
      </View>
    </View>
  );
}

const createSectionHeaderStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: spacing.sds_12,
      paddingBottom: spacing.sds_12,
    },
    texts: { flex: 1 },
  });
