import { AppButton, AppInput, type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';
import { OtpVerificationSheet } from '#/one-time-code/OtpVerificationSheet';
import { t } from '#/texts/t';
import { ChangePasswordSheet } from '../password/ChangePasswordSheet';
import { ContactField } from './ContactField';
import { InfoCard } from './InfoCard';
import { useIndividualInfoTab } from './useIndividualInfoTab';

/** Who the user is, how to reach them, and their password. */
export function IndividualInfoTab({ onEditPress }: { onEditPress: () => void }) {
  const styles = useStyledTheme(createIndividualInfoTabStyles);
  const info = useIndividualInfoTab();

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <InfoCard
        title={t('profile.personalInfo')}
        action={
          <AppButton title={t('common.edit')} size="lg" appearance="ghost" onPress={onEditPress} />
        }
      >
        {info.personalFields.map((field) => (
          <AppInput key={field.label} {...field} size="md" readOnly />
        ))}
      </InfoCard>
      <InfoCard title={t('profile.otherInfo')}>
        {/* The platform wants the digits as they were typed. */}
        <ContactField {...info.mobile} label={t('profile.phone')} keyboardType="phone-pad" />
        <ContactField
          {...info.email}
          label={t('profile.email')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          forcePersianNumbers={false}
        />
        <AppInput
          label={t('common.password')}
          value="**********"
          size="lg"
          readOnly
          secureTextEntry
        />
        <AppButton
          title={t('profile.changePass')}
          appearance="textAction"
          style={styles.link}
          onPress={() => info.setChangePasswordVisible(true)}
        />
      </InfoCard>
      <ChangePasswordSheet
        visible={info.changePasswordVisible}
        onClose={() => info.setChangePasswordVisible(false)}
      />
      <OtpVerificationSheet
        visible={info.codeMobile !== null}
        title={t('profile.confirmMobile')}
        confirmTitle={t('profile.confirmMobile')}
        description={t('profile.otpMobileDescription', { mobile: info.codeMobile ?? '' })}
        codeLoading={info.otpLoading}
        resendLoading={info.verifyLoading}
        errorMessage={info.otpError}
        onClose={info.onCloseOtp}
        onAcceptPress={info.onVerifyOtp}
        resendCode={info.resendMobileOtp}
      />
    </ScrollView>
  );
}

const createIndividualInfoTabStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { gap: spacing.sds_16, padding: spacing.sds_16 },
    // The text stands under the field's edge, its button around it.
    link: { alignSelf: 'flex-end', marginRight: -14 },
  });
