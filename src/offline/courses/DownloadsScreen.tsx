/*
 * Puts a header with a title and a back button above `DownloadsTab`, which does all the work and
 * needs no props.
 */
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { DownloadsTab } from './DownloadsTab';

/** The downloads as a page of their own. */
export function DownloadsScreen() {
  const navigation = useAppNavigation();
  return (
    <>
      <ScreenHeader title={t('common.myDownloads')} onBackPress={navigation.goBack} />
      <DownloadsTab />
    </>
  );
}
