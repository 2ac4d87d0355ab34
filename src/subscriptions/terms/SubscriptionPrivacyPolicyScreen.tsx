/*
 * Shows the six privacy terms under a picture, using the list and the picture of the sign-in
 * terms.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';
import { TermsList } from '#/sign-in/terms/TermsList';
import { TermsPicture } from '#/sign-in/terms/TermsPicture';

/**
 * These are text keys, not texts, and they are passed on in this order. `as const` keeps their
 * literal types, so they aren't widened to plain strings.
 */
const TERMS = [
  'subscription.privacyAndPolicy1',
  'subscription.privacyAndPolicy2',
  'subscription.privacyAndPolicy3',
  'subscription.privacyAndPolicy4',
  'subscription.privacyAndPolicy5',
  'subscription.privacyAndPolicy6',
] as const;

/** What a subscriber agrees to. */
export function SubscriptionPrivacyPolicyScreen() {
  const styles = useStyledTheme(createSubscriptionPrivacyPolicyStyles);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <TermsPicture />
      <TermsList terms={TERMS} bulletSize={6} />
    </ScrollView>
  );
}

const createSubscriptionPrivacyPolicyStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'flex-end', gap: spacing.sds_16, padding: spacing.sds_16 },
  });
