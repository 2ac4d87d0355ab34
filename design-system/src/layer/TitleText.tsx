import { AppText, type AppTextProps } from '../text/AppText';
import { usePageTitle } from './usePageTitle';

/** What a page is called, or a sheet or a modal: whoever listens is told of it by this name. */
export const TitleText = (props: AppTextProps) => (
  <AppText {...usePageTitle(Boolean(props.children))} role="heading" {...props} />
);
