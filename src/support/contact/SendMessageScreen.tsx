/*
 * Shows a form with five fields, a send button and a captcha. `useSendMessage` holds the form:
 * each input spreads what `form.field` returns for its name, and the button reads from the same
 * form whether it may send and whether it is sending. The outer component only sets a key, so the
 * form is thrown away and built again when `turn` changes.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useWriter } from '#/core/unsent/useWriter';
import { Captcha } from '#/sign-in/captcha/Captcha';
import { t } from '#/texts/t';
import { Input } from '#/widgets/older-kit/Input';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { useFootBar } from '#/widgets/useFootBar';
import { useSendMessage } from './useSendMessage';

/** A letter to the platform, from anybody. */
export const SendMessageScreen = () => <Letter key={useWriter().turn} />;

/**
 * Everything that belongs to one letter has to live in here or below: a new key resets this
 * component, but nothing above it.
 */
function Letter() {
  const styles = useStyledTheme(createSendMessageScreenStyles);
  const { form, captchaRef } = useSendMessage();

  // `handled` lets a tap on a control inside the scroll view work at once while the keyboard is
  // open. The button stands outside the scroll view and so stays in place as the fields move.
  // `useFootBar` is a hook although it is called within the markup, so it must not become
  // conditional. The captcha is rendered from the start, which gives `captchaRef` something to
  // hold before anything is sent.
  return (
    <View style={styles.screen}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <Input
          {...form.field('name')}
          mode="outlined"
          placeholder={t('common.nameAndFamily')}
          iconRight="circle-user"
        />
        <Input
          {...form.field('email')}
          mode="outlined"
          placeholder={t('profile.emailAddress')}
          iconRight="envelope"
          keyboardType="email-address"
          autoCapitalize="none"
        />
        {/* The platform wants the digits as they were typed. */}
        <Input
          {...form.field('mobile')}
          mode="outlined"
          placeholder={t('profile.phone')}
          iconRight="phone"
          keyboardType="phone-pad"
          forcePersianNumbers
        />
        <Input
          {...form.field('subject')}
          mode="outlined"
          placeholder={t('common.subject')}
          iconRight="envelope-open"
        />
        <Input
          {...form.field('text')}
          mode="text-area"
          label={t('profile.messageText')}
          placeholder={t('profile.writeRequestText')}
        />
      </ScrollView>
      <View {...useFootBar()}>
        <WideButton
          title={t('profile.sendMessage')}
          disabled={!form.isValid}
          inProgress={form.isSending}
          onPress={form.send}
        />
      </View>
      <Captcha ref={captchaRef} />
    </View>
  );
}

const createSendMessageScreenStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, padding: spacing.sizeSpacing4, backgroundColor: color.background },
    // Placeholders float onto the upper border.
    fields: {
      gap: spacing.sizeSpacing4,
      paddingTop: spacing.sizeSpacing2,
      paddingBottom: spacing.sizeSpacing4,
    },
  });
