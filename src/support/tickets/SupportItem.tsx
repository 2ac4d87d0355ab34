/*
 * Draws one ticket of the list as a pressable row: its subject, then the date of its last update,
 * its priority and its status. The ticket holds keys, which are turned into Persian titles here by
 * the word tables. The small component below lays out each labelled line, and a press hands the
 * ticket's id to the caller.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { persianDate } from '#/core/time/persianDate';
import { t } from '#/texts/t';
import { Icon, type IconName } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import type { Ticket } from '../ticketApi';
import { priorities, subjects, ticketStatus, titleOf } from '../ticketWords';

interface SupportItemProps {
  data: Ticket;
  /**
   * Gets the id alone, not the ticket; the caller decides where that leads.
   */
  onPress: (id: number) => void;
}

export function SupportItem({ data, onPress }: SupportItemProps) {
  const styles = useStyledTheme(createSupportItemStyles);
  // A ticket without an id passes 0, the same number that `useTicketThread` takes when it gets
  // none. A subject that the table lacks leaves its line without text.
  return (
    <Pressable role="button" onPress={() => onPress(data.id ?? 0)} style={styles.item}>
      <View style={styles.facts}>
        <NativeAppText variant="Caption02">{titleOf(subjects, data.subject)}</NativeAppText>
        <Fact icon="calendar" label={t('profile.date')} value={persianDate(data.updated_at)} />
        <Fact
          icon="arrow-down-short-wide"
          label={t('profile.priority')}
          value={titleOf(priorities, data.priority)}
        />
        <Fact
          icon="envelope-open-text"
          label={t('profile.status')}
          value={titleOf(ticketStatus, data.status)}
        />
      </View>
      <Icon name="chevron-left" size={14} />
    </Pressable>
  );
}

interface FactProps {
  icon: IconName;
  label: string;
  /**
   * Optional because `titleOf` gives undefined for an unknown key. The icon and label are drawn
   * even then, with nothing behind them.
   */
  value?: string;
}

function Fact({ icon, label, value }: FactProps) {
  const styles = useStyledTheme(createSupportItemStyles);
  return (
    <View style={styles.fact}>
      <Icon name={icon} size={14} />
      <NativeAppText variant="Caption01" color="body2">
        {label}:
      </NativeAppText>
      <NativeAppText variant="Caption01" textAlign="left" forcePersianNumbers style={styles.value}>
        {value}
      </NativeAppText>
    </View>
  );
}

/**
 * Both components take their styles from here. `facts` takes the width that the chevron leaves,
 * and `value` does the same within a line beside its icon and label.
 */
const createSupportItemStyles = ({ color, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    item: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sizeSpacing3,
      padding: spacing.sizeSpacing4,
      borderWidth: 1,
      borderColor: color.questions.border,
      borderRadius: radii.sizeRadiiLg,
    },
    facts: { flex: 1, gap: spacing.sizeSpacing2 },
    fact: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sizeSpacing1 },
    value: { flex: 1 },
  });
