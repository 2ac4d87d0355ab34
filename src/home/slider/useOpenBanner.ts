/*
 * Gives the slider its press handler: the banner's link is read on each press, then opened as an
 * address or navigated to as a route.
 */
import type { Banner } from '#/catalogue/homeApi';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { type FailureReport, reportFailure } from '#/platform/crashReport';
import { useOpenLink } from '#/widgets/links/useOpenLink';
import { readBannerLink } from './readBannerLink';

const REPORT: FailureReport = { screen: 'New Home Slider', message: 'Parse click url error' };

/** A link that can't be read is reported, with the banner. */
export function useOpenBanner(report = REPORT) {
  const navigation = useAppNavigation();
  const openLink = useOpenLink();

  return (banner: Banner) => {
    try {
      const link = readBannerLink(banner);
      // A null link, for a route the app lacks, matches neither branch, so the press does nothing
      // and reports nothing.
      if (typeof link === 'string') openLink(link);
      else if (link) navigation.navigate(...link);
    } catch (error) {
      // The banner goes under "banner" when the report has a message, otherwise under "data".
      reportFailure(error, report.message ? { ...report, banner } : { ...report, data: banner });
    }
  };
}
