import type { Banner } from '#/catalogue/homeApi';
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { reportFailure } from '#/platform/crashReport';
import { readBannerLink } from './readBannerLink';

export function useOpenBanner() {
  const navigation = useAppNavigation();
  const { openUrl } = useOpenUrl();

  return (banner: Banner) => {
    try {
      const link = readBannerLink(banner);
      if (typeof link === 'string') openUrl(link).catch(() => {});
      else if (link) navigation.navigate(...link);
    } catch (error) {
      const message = 'Parse click url error';
      reportFailure(error, { screen: 'New Home Slider', message, banner });
    }
  };
}
