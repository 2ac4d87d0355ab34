/*
 * Lists a few fixed destinations in the older kit's look. The rows are drawn from moreOptions, and
 * a press passes the option's page to open, which chooses between the web site and the app's own
 * download settings.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { type PlainTextKey, t } from '#/texts/t';
import { useOpenLink } from '#/widgets/links/useOpenLink';
import { Icon, type IconName } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';

interface MoreOption {
  /**
   * Also serves as the React key of the row, so no two options may share a title.
   */
  title: PlainTextKey;
  icon: IconName;
  /** A page of the web site; without one the row opens the downloads' settings. */
  page?: string;
}

/**
 * Shown in this order. Only the first has no page, so a new option without one would lead to the
 * download settings as well.
 */
const moreOptions: MoreOption[] = [
  { title: 'profile.downloadManagement', icon: 'download' },
  { title: 'profile.garanty', icon: 'box-circle-check', page: '/my-account/quality/guarantee' },
  { title: 'profile.pollicy', icon: 'file-lock', page: '/privacy-policy' },
  { title: 'profile.teach', icon: 'chalkboard-user', page: '/teaching' },
];

/** The older menu, which only a banner still opens. */
export function ProfileMoreScreen() {
  const styles = useStyledTheme(createProfileMoreStyles);
  const navigation = useAppNavigation();
  const openLink = useOpenLink();

  // Goes by whether there is a page: '/teaching' is opened as a link, undefined leads to
  // DownloadManagement.
  const open = (page?: string) => {
    if (page) openLink(page);
    else navigation.navigate('DownloadManagement');
  };

  // Each row brings its own divider. The last one, here at index 3, gets lastDivider on top of the
  // common style, and the later width wins: 100% in place of 90%.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.menu}>
      {moreOptions.map(({ title, icon, page }, index) => (
        <View key={title}>
          <Pressable role="button" onPress={() => open(page)} style={styles.row}>
            <Icon name={icon} size={20} color={styles.icon.color} />
            <NativeAppText variant="Caption01" style={styles.title}>
              {t(title)}
            </NativeAppText>
            <Icon name="chevron-left" size={16} />
          </Pressable>
          <View style={[styles.divider, index === moreOptions.length - 1 && styles.lastDivider]} />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The icon entry isn't applied as a style; its colour is read out for the Icon's color prop.
 */
const createProfileMoreStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.background },
    menu: { paddingTop: spacing.sizeSpacing4 },
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sizeSpacing3,
      height: spacing.sizeSpacing14,
      paddingHorizontal: spacing.sizeSpacing4,
    },
    icon: { color: color.profileItem.icon },
    title: { flex: 1 },
    divider: {
      alignSelf: 'center',
      width: '90%',
      height: 1,
      backgroundColor: color.profileItem.border,
    },
    lastDivider: { width: '100%' },
  });
