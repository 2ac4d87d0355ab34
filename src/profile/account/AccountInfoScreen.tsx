import { Tabs, type Theme, useStyledTheme } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { InterestsTab } from '../interests/InterestsTab';
import { IndividualInfoTab } from './IndividualInfoTab';
import { type AccountTab, useAccountInfoScreen } from './useAccountInfoScreen';

const tabItems: ComponentProps<typeof Tabs<AccountTab>>['items'] = [
  { id: 'individual', label: t('profile.individualInfoTab'), rightIcon: 'Userinformation' },
  { id: 'interests', label: t('profile.favoriteSubjects'), rightIcon: 'Userlove' },
];

/** What the platform knows of the signed-in user, and what interests them. */
export function AccountInfoScreen() {
  const styles = useStyledTheme(createAccountInfoScreenStyles);
  const { activeTab, onTabChange, request, onGoBack, onEditPersonalInfo } = useAccountInfoScreen();

  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        <ScreenHeader title={t('profile.userAccount')} onBackPress={onGoBack} />
        <Tabs value={activeTab} onChange={onTabChange} items={tabItems} size="sm" scrollable rtl />
      </View>
      <AwaitedContent {...request}>
        {activeTab === 'individual' ? (
          <IndividualInfoTab onEditPress={onEditPersonalInfo} />
        ) : (
          <InterestsTab />
        )}
      </AwaitedContent>
    </View>
  );
}

const createAccountInfoScreenStyles = ({ color }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.bg.secondary },
    top: {
      borderBottomWidth: 1,
      borderColor: color.border.divider,
      backgroundColor: color.bg.primary,
    },
  });
