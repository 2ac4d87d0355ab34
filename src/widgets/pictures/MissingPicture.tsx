import { t } from '#/texts/t';
import { PagePlaceholder } from '../PagePlaceholder';
import { PlaceholderAction } from '../PlaceholderAction';
import { ConnectionErrorPicture } from './ConnectionErrorPicture';

/** Stands in for a picture that didn't come. */
export const MissingPicture = ({ onRetry }: { onRetry: () => void }) => (
  <PagePlaceholder image={<ConnectionErrorPicture />} title={t('common.defaultNetworkError')}>
    <PlaceholderAction title={t('common.retry')} onPress={onRetry} />
  </PagePlaceholder>
);
