/*
 * Shows the ways to reach the platform: two boxes to call or write, the address and working hours,
 * a button to the message form, and social links. The details come from the translated texts, so
 * nothing is loaded and no state is kept. The screen and `ContactBox` share one style factory, and
 * the boxes differ only in their props. Links that leave the app go through `useOutsideLink`,
 * while the form is opened with the app's own navigation.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { useOutsideLink } from '#/widgets/links/useOutsideLink';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { Icon, type IconName } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { FaqHint } from '../FaqHint';
import { SocialLinks } from './SocialLinks';

/** Where the platform can be reached, for everybody. */
export function ContactUsScreen() {
  const styles = useStyledTheme(createContactUsScreenStyles);
  const navigation = useAppNavigation();

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.row}>
        <ContactBox
          icon="phone"
          label={t('profile.phoneNumber')}
          value={t('profile.sorvendaPhone')}
          scheme="tel:"
        />
        <ContactBox
          icon="messages"
          label={t('profile.emailCorrespondence')}
          value={t('profile.sorvendaEmail')}
          scheme="mailto:"
        />
      </View>
      <View style={styles.box}>
        <NativeAppText forcePersianNumbers style={styles.text}>
          {t('profile.address')}: {t('profile.sorvendaAddress')}
        </NativeAppText>
        <NativeAppText forcePersianNumbers style={styles.text}>
          {t('profile.workHours')}: {t('profile.sorvendaWorkHour')}
        </NativeAppText>
      </View>
      <View style={styles.dashedBox}>
        <View style={styles.messageBox}>
          <AppButton
            title={t('profile.sendMessage')}
            iconRight="circle-plus"
            variant="text"
            style={styles.messageButton}
            onPress={() => navigation.navigate('SendMessage')}
          />
          <FaqHint textAlign="center" style={styles.text} />
        </View>
      </View>
      <View style={styles.divider}>
        <View style={styles.line} />
        <NativeAppText variant="Caption02">{t('profile.socialMedia')}</NativeAppText>
        <View style={styles.line} />
      </View>
      <SocialLinks />
    </ScrollView>
  );
}

interface ContactBoxProps {
  icon: IconName;
  label: string;
  value: string;
  /**
   * Decides both the link and the digits: `tel:` shows the value with Persian numbers, `mailto:`
   * leaves it as it is.
   */
  scheme: 'tel:' | 'mailto:';
}

/**
 * The value shown is also the target of the link: `tel:` and `123` become `tel:123`. A translated
 * phone number or mail address must therefore hold nothing but the number or address itself.
 * Persian digits are asked for in the displayed text alone, and the link keeps the value as
 * written.
 */
function ContactBox({ icon, label, value, scheme }: ContactBoxProps) {
  const styles = useStyledTheme(createContactUsScreenStyles);
  const linkTo = useOutsideLink();
  // The value stays on one line and its font shrinks to fit, because a long mail address would
  // otherwise be cut off in a box of less than half the width.
  return (
    <Pressable {...linkTo(scheme + value)} style={[styles.box, styles.contact]}>
      <Icon name={icon} size={22} color={styles.icon.color} />
      <NativeAppText variant="Caption01" style={styles.text}>
        {label}
      </NativeAppText>
      <NativeAppText
        variant="Caption02"
        textAlign="center"
        numberOfLines={1}
        adjustsFontSizeToFit
        forcePersianNumbers={scheme === 'tel:'}
        style={styles.value}
      >
        {value}
      </NativeAppText>
    </Pressable>
  );
}

/**
 * Two boxes of 47% leave 6% between them, which `space-between` turns into the gap. `contact`
 * follows `box` and narrows its padding at the sides only, since `paddingHorizontal` wins over
 * `padding`. The two lines of the divider share the width beside the caption equally through
 * `flex: 1`.
 */
const createContactUsScreenStyles = ({ color, palette, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.background },
    content: { gap: spacing.sizeSpacing4, padding: spacing.sizeSpacing4 },
    row: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
    box: {
      gap: spacing.sizeSpacing2,
      padding: spacing.sizeSpacing4,
      borderRadius: radii.sizeRadiiLg,
      backgroundColor: color.contactUs.lightBg,
    },
    contact: { alignItems: 'center', width: '47%', paddingHorizontal: spacing.sizeSpacing1 },
    // The boxes are light by night, too.
    text: { color: palette.zinc07 },
    icon: { color: color.contactUs.primary9 },
    // Numbers and addresses of mail run left to right.
    value: { writingDirection: 'ltr', color: color.contactUs.primary10 },
    dashedBox: {
      padding: spacing.sizeSpacing2,
      borderWidth: 0.5,
      borderStyle: 'dashed',
      borderColor: color.contactUs.border,
      borderRadius: 10,
    },
    messageBox: {
      alignItems: 'center',
      gap: spacing.sizeSpacing2,
      padding: spacing.sizeSpacing3,
      borderRadius: radii.sizeRadiiLg,
      backgroundColor: color.contactUs.lightBg,
    },
    messageButton: { alignSelf: 'center' },
    divider: { flexDirection: 'row', alignItems: 'center', gap: spacing.sizeSpacing3 },
    line: { flex: 1, height: 1, backgroundColor: color.contactUs.divider },
  });
