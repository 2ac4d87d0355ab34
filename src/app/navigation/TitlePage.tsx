import { AppText } from 'design-system';
import { View } from 'react-native';
import { type PlainTextKey, t } from '#/texts/t';

/** A tab without a screen yet. */
export const TitlePage = ({ titleKey }: { titleKey: PlainTextKey }) => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <AppText variant="Title_lg">{t(titleKey)}</AppText>
  </View>
);
