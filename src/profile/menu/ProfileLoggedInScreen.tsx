/*
 * Draws the signed-in user's menu from what useProfileScreen returns. The header, the user block
 * and the exit row stay in place while the rows between them scroll. A press on a row hands its
 * action back to the hook, which decides where to go. The exit row only opens the confirmation
 * sheet; the logout itself starts with the sheet's accept button.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';
import { ProfileMenuItem } from './ProfileMenuItem';
import { ProfileUserSection } from './ProfileUserSection';
import { ProfileUserSectionSkeleton } from './ProfileUserSectionSkeleton';
import { useProfileScreen } from './useProfileScreen';

/**
 * Expects a signed-in user: ProfileScreen mounts it only then.
 */
export function ProfileLoggedInScreen() {
  const styles = useStyledTheme(createProfileScreenStyles);
  const profile = useProfileScreen();
  // Nothing has to be undone on refusal, as no request was sent yet.
  const hideLogoutSheet = () => profile.setLogoutSheetVisible(false);

  // The skeleton takes the place of the user section inside the same padded block. The sheet's
  // note on downloads appears only if the device holds some, because accepting removes them.
  return (
    <>
      <ScreenHeader title={t('common.profile')} onBackPress={profile.goBack} />
      <View style={styles.user}>
        {profile.isProfileLoading ? (
          <ProfileUserSectionSkeleton />
        ) : (
          <ProfileUserSection name={profile.userDisplayName} email={profile.email} />
        )}
      </View>
      <ScrollView contentContainerStyle={styles.menu}>
        {profile.menuItems.map(({ id, titleKey, icon, action }) => (
          <ProfileMenuItem
            key={id}
            title={t(titleKey)}
            icon={icon}
            onPress={() => profile.handleMenuPress(action)}
          />
        ))}
      </ScrollView>
      <View style={styles.exit}>
        <ProfileMenuItem
          title={t('profile.exitAccount')}
          icon="ArrowCircleBrokenRight"
          onPress={() => profile.setLogoutSheetVisible(true)}
        />
      </View>
      <ConfirmationSheet
        visible={profile.logoutSheetVisible}
        title={t('profile.exitAccount')}
        description={t('profile.exitQuestion')}
        note={profile.hasDownloaded ? t('profile.removeDownloadedDataConfirmation') : undefined}
        acceptButton={{
          title: t('profile.exit'),
          inProgress: profile.logoutLoading,
          onPress: profile.onLogoutAccept,
        }}
        rejectButton={{ title: t('common.no'), appearance: 'outline', onPress: hideLogoutSheet }}
      />
    </>
  );
}

/**
 * The user block has its line below and the exit row above, so the scrolling rows are marked off
 * at both ends.
 */
const createProfileScreenStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    user: { padding: spacing.sds_16, borderBottomWidth: 1, borderColor: color.border.divider },
    menu: { paddingVertical: spacing.sds_8 },
    exit: { paddingVertical: spacing.sds_4, borderTopWidth: 1, borderColor: color.border.divider },
  });
