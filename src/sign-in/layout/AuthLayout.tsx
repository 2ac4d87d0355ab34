import { AppText, type IconName, type Theme, useStyledTheme } from 'design-system';
import { type PropsWithChildren, type ReactNode, type Ref, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { keepScreenPrivate } from '#/platform/crashReport';
import type { RecaptchaClient } from '#/platform/Recaptcha';
import { Logo } from '#/widgets/Logo';
import { Captcha } from '../captcha/Captcha';
import { AuthHeader } from './AuthHeader';
import { AuthNotice } from './AuthNotice';

interface AuthLayoutProps extends PropsWithChildren {
  title?: string;
  /** Stands at the right of the title. */
  titleIcon?: IconName;
  subtitle?: string;
  errorMessage?: string;
  /** Gives way to an error. */
  infoMessage?: string;
  showLogo?: boolean;
  showBack?: boolean;
  /** Takes the place of going back one screen. */
  onBackPress?: () => void;
  headerLeftComponent?: ReactNode;
  /** From `useCaptcha`, where the screen sends protected calls. */
  captchaRef?: Ref<RecaptchaClient>;
}

/** The frame of every sign-in screen. */
export function AuthLayout({
  title,
  titleIcon,
  subtitle,
  errorMessage,
  infoMessage,
  showLogo = false,
  showBack = true,
  onBackPress,
  headerLeftComponent,
  captchaRef,
  children,
}: AuthLayoutProps) {
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createAuthLayoutStyles);
  const page = useRef<ScrollView>(null);
  const notice = errorMessage || infoMessage;
  useEffect(keepScreenPrivate, []);

  // An open keyboard may have pushed the top of the page out of sight.
  useEffect(() => {
    if (notice) page.current?.scrollTo({ y: 0 });
  }, [notice]);

  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <>
      <Captcha ref={captchaRef} />
      <ScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {showLogo && (
          <View style={styles.logo}>
            <Logo width={58} height={58} />
          </View>
        )}
        {notice && <AuthNotice kind={errorMessage ? 'error' : 'info'} text={notice} />}
        <View style={styles.header}>
          <AuthHeader
            title={title}
            titleIcon={titleIcon}
            onBackPress={showBack ? (onBackPress ?? goBack) : undefined}
            leftComponent={headerLeftComponent}
          />
          {subtitle && <AppText>{subtitle}</AppText>}
        </View>
        {children}
      </ScrollView>
    </>
  );
}

const createAuthLayoutStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: {
      flexGrow: 1,
      gap: spacing.sds_24,
      paddingHorizontal: spacing.sds_24,
      paddingVertical: spacing.sds_48,
    },
    // Without the air that the mark's drawing has around it.
    logo: { alignItems: 'flex-end', margin: -7, marginBottom: spacing.sds_1 },
    header: { gap: spacing.sds_8 },
  });
