/*
 * Puts the code entry, the confirm button and the resend countdown into one bottom sheet. The
 * sheet hook holds the code and its completeness, and turns the remaining time into the moment
 * when a resend is allowed; this component only lays these out. Both the confirm button and the
 * end of editing go through the hook's submit, which reports to onAcceptPress. Visibility, loading
 * states and errors belong to the parent.
 */
import { AppBottomSheet, AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { OtpCodeField } from './OtpCodeField';
import { ResendCode } from './ResendCode';
import { CELLS, type OtpSheetOptions, useOtpSheet } from './useOtpSheet';

interface OtpVerificationSheetProps extends OtpSheetOptions {
  title?: string;
  /** Takes the place of the sentence that names the mobile number. */
  description?: string;
  confirmTitle?: string;
  /**
   * Called by the button that replaces the countdown once the wait is over.
   */
  resendCode?: () => void;
  /**
   * Called on a press on the backdrop. The parent must then set visible to false, as the sheet
   * takes that prop as given.
   */
  onClose?: () => void;
  /** Without it, correcting the number closes the sheet. */
  onEditPhone?: () => void;
  /** Offers another code and another number. */
  showResendBtn?: boolean;
  /**
   * Shows a spinner in place of both countdown and resend button.
   */
  resendLoading?: boolean;
  /**
   * Shows progress on the confirm button.
   */
  codeLoading?: boolean;
  errorMessage?: string | null;
}

/** Asks for the code that was sent to a mobile number, and reads it from the SMS where it can. */
export function OtpVerificationSheet({
  visible,
  title = t('login.enterVerificationCode'),
  description,
  confirmTitle = t('cart.confirmMobileTitle'),
  remain_time,
  mobile,
  resendCode,
  onClose,
  onEditPhone = onClose,
  onAcceptPress,
  showResendBtn = true,
  resendLoading = false,
  codeLoading = false,
  errorMessage,
}: OtpVerificationSheetProps) {
  const sheet = useOtpSheet({ visible, remain_time, mobile, onAcceptPress });
  const styles = useStyledTheme(createStyles);

  // Taps are "handled" so that a button reacts to the first press while the keyboard is open. The
  // resend moment doubles as the key of the countdown: a new moment mounts a fresh one, while an
  // unchanged moment leaves it running. With showResendBtn off the countdown still shows, but no
  // button follows it.
  return (
    <AppBottomSheet
      visible={visible}
      title={title}
      keyboardShouldPersistTaps="handled"
      onDropBackPress={onClose}
      actionButtons={{
        primary: {
          title: confirmTitle,
          size: 'xlg',
          width: 'full',
          disabled: !sheet.isComplete,
          inProgress: codeLoading,
          onPress: sheet.submit,
        },
      }}
    >
      <View style={styles.content}>
        <AppText>
          {description ?? (
            <>
              {t('login.otpSentToMobile', { digits: CELLS })}{' '}
              <AppText variant="Title_md_medium">{mobile}</AppText>{' '}
              {t('login.otpSentToMobileSuffix')}
            </>
          )}
        </AppText>
        {showResendBtn && (
          <AppButton
            title={t('login.editMobileNumber')}
            size="sm"
            variant="neutral"
            appearance="ghost"
            style={styles.editButton}
            onPress={onEditPhone}
          />
        )}
        <OtpCodeField
          value={sheet.code}
          cells={CELLS}
          errorMessage={errorMessage}
          onChangeText={sheet.setCode}
          onEndEditing={sheet.submit}
          style={styles.code}
        />
        <View style={styles.resend}>
          <ResendCode
            key={sheet.resendTime}
            time={sheet.resendTime}
            isSending={resendLoading}
            hasButton={showResendBtn}
            onPress={resendCode}
          />
        </View>
      </View>
    </AppBottomSheet>
  );
}

/**
 * The resend area keeps a minimum height, so the sheet doesn't collapse there when the countdown
 * ends with no button to show.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { gap: spacing.sds_12 },
    editButton: { alignSelf: 'center' },
    code: { marginTop: spacing.sds_20 },
    resend: {
      minHeight: spacing.sds_40,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      marginTop: spacing.sds_20,
    },
  });
