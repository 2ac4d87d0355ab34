import { AppText, commonStyles } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ReadingScrollView } from './ReadingScrollView';

interface TextPageProps {
  /** Says what follows. */
  intro?: string;
  children: ReactNode;
}

/** What is read of a lesson, from top to bottom. */
export const TextPage = ({ intro, children }: TextPageProps) => (
  <ReadingScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
    {!!intro && <AppText style={commonStyles.mb16}>{intro}</AppText>}
    {children}
  </ReadingScrollView>
);

/** Longer lines are hard to follow on a tablet. */
export const LONGEST_LINE = 680;

const styles = StyleSheet.create({
  content: {
    width: '100%',
    maxWidth: LONGEST_LINE,
    alignSelf: 'center',
    padding: 16,
    paddingBottom: 32,
  },
});
