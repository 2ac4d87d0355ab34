import { t } from '#/texts/t';
import { AppButton } from '../older-kit/AppButton';
import { PagePlaceholder } from '../PagePlaceholder';
import { ConnectionErrorPicture } from './ConnectionErrorPicture';

/** Stands in for a picture that didn't come. */
export const MissingPicture = ({ onRetry }: { onRetry: () => void }) => (
  <PagePlaceholder image={<ConnectionErrorPicture />} title={t('common.defaultNetworkError')}>
    <AppButton
      variant="text"
      title={t('common.retry')}
      iconRight="arrow-rotate-left"
      onPress={onRetry}
      style={{ alignSelf: 'center', marginTop: 16 }}
    />
  </PagePlaceholder>
);
