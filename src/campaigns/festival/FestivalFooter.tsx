/*
 * Draws a campaign's HTML description over a horizontal gradient, in blues for the "wonder" type
 * and in one flat colour for all others.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { HtmlContent } from '#/widgets/HtmlContent';

interface FestivalFooterProps {
  /** HTML; nothing is drawn without it. */
  description?: string;
  type?: string;
}

export function FestivalFooter({ description, type }: FestivalFooterProps) {
  if (!description) return null;
  // Decides the CSS class along with the colours, so the two change together.
  const isWonder = type === 'wonder';
  return (
    <LinearGradient
      colors={isWonder ? ['#0B2360', '#87A5E8'] : ['#77D8CD', '#77D8CD']}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 0 }}
      style={styles.footer}
    >
      <HtmlContent
        content={description}
        cssClassName={isWonder ? 'festivalFooter onDark' : 'festivalFooter'}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ footer: { paddingVertical: 47, paddingHorizontal: 10 } });
