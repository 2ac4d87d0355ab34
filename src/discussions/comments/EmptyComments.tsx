/*
 * Fills the place of an empty list with a picture, a line of text and a button. The button only
 * calls back; the screen around it owns the sheet that opens.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';
import { EmptyCommentsPicture } from './EmptyCommentsPicture';

/** Invites to write the first comment. */
export function EmptyComments({ onRegisterSurvey }: { onRegisterSurvey: () => void }) {
  const styles = useStyledTheme(createEmptyCommentsStyles);
  return (
    <View style={styles.container}>
      <EmptyCommentsPicture />
      <AppText variant="Title_md_medium">{t('access.emptyComment')}</AppText>
      <WideButton
        title={t('access.registerSurvey')}
        iconRight="Messages"
        onPress={onRegisterSurvey}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The container centres its children at their own width; stretch exempts the button, which takes
 * the full width.
 */
const createEmptyCommentsStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'center', gap: spacing.sds_16, marginTop: 100 },
    button: { alignSelf: 'stretch' },
  });
