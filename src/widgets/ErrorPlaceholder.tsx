import { isForReader } from '#/core/isForReader';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { PagePlaceholder, type PagePlaceholderProps } from './PagePlaceholder';
import { PlaceholderAction } from './PlaceholderAction';
import { ConnectionErrorPicture } from './pictures/ConnectionErrorPicture';

interface ErrorPlaceholderProps extends Omit<PagePlaceholderProps, 'children'> {
  /** No reply came: the description tells what to check. */
  reqFailed?: boolean;
  /** Without it no retry is offered. */
  onRetryPress?: () => void;
  /** Takes the place of opening the downloaded courses. */
  onGoToMyDownloadsPress?: () => void;
}

/** Stands in for a screen whose main request failed. */
export function ErrorPlaceholder({
  title,
  description,
  reqFailed = false,
  onRetryPress,
  onGoToMyDownloadsPress,
  ...placeholder
}: ErrorPlaceholderProps) {
  const navigation = useAppNavigation();
  const openDownloads = () =>
    navigation.navigate('MainStack', { screen: 'MyCourses', params: { inOfflineMode: true } });

  return (
    <PagePlaceholder
      image={<ConnectionErrorPicture />}
      {...placeholder}
      title={isForReader(title) ? title : t('errors.errPageTitle')}
      description={reqFailed ? description || t('errors.errPageDesc') : undefined}
    >
      {onRetryPress && <PlaceholderAction title={t('common.retry')} onPress={onRetryPress} />}
      <PlaceholderAction
        title={t('common.clickToAccessOffline')}
        onPress={onGoToMyDownloadsPress ?? openDownloads}
      />
    </PagePlaceholder>
  );
}
