import { AppText, type TextVariant, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { AppButton } from './AppButton';
import { createPagePlaceholderStyles } from './createPagePlaceholderStyles';
import { ConnectionErrorPicture } from './pictures/ConnectionErrorPicture';

interface ErrorPlaceholderProps {
  image?: ReactNode;
  title?: string;
  titleTextVariant?: TextVariant;
  titleTextColor?: string;
  /** No reply came: the description tells what to check. */
  reqFailed?: boolean;
  description?: string;
  descriptionTextVariant?: TextVariant;
  descriptionTextColor?: string;
  onRetryPress?: () => void;
  /** Takes the place of opening the downloaded courses. */
  onGoToMyDownloadsPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands in for a screen whose main request failed. */
export function ErrorPlaceholder({
  image = <ConnectionErrorPicture />,
  title,
  titleTextVariant = 'Headline_xsm',
  titleTextColor = 'primary',
  reqFailed = false,
  description,
  descriptionTextVariant = 'Title_sm',
  descriptionTextColor = 'secondary',
  onRetryPress,
  onGoToMyDownloadsPress,
  style,
}: ErrorPlaceholderProps) {
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createPagePlaceholderStyles);
  const openDownloads = () =>
    navigation.navigate('MainStack', { screen: 'MyCourses', params: { inOfflineMode: true } });

  return (
    <View style={[styles.page, style]}>
      {image}
      <AppText
        variant={titleTextVariant}
        color={titleTextColor}
        textAlign="center"
        style={styles.title}
      >
        {title || t('errors.errPageTitle')}
      </AppText>
      {reqFailed && (
        <AppText
          variant={descriptionTextVariant}
          color={descriptionTextColor}
          textAlign="center"
          style={styles.description}
        >
          {description || t('errors.errPageDesc')}
        </AppText>
      )}
      <AppButton
        variant="text"
        title={t('common.retry')}
        iconRight="arrow-rotate-left"
        onPress={onRetryPress}
        style={styles.button}
      />
      <AppButton
        variant="text"
        title={t('common.clickToAccessOffline')}
        iconRight="arrow-rotate-left"
        onPress={onGoToMyDownloadsPress ?? openDownloads}
        style={styles.button}
      />
    </View>
  );
}
