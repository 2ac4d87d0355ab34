import type { Banner } from '#/catalogue/homeApi';
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { type FailureReport, reportFailure } from '#/platform/crashReport';
import { readBannerLink } from './readBannerLink';

const REPORT: FailureReport = { screen: 'New Home Slider', message: 'Parse click url error' };

/** A link that can't be read is reported, with the banner. */
export function useOpenBanner(report = REPORT) {
  const navigation = useAppNavigation();
  const { openUrl } = useOpenUrl();

  return (banner: Banner) => {
    try {
      const link = readBannerLink(banner);
      if (typeof link === 'string') openUrl(link).catch(() => {});
      else if (link) navigation.navigate(...link);
    } catch (error) {
      reportFailure(error, report.message ? { ...report, banner } : { ...report, data: banner });
    }
  };
}
