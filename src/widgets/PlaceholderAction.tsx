import { AppButton } from './older-kit/AppButton';

interface PlaceholderActionProps {
  title: string;
  onPress: () => void;
}

/** What can be done about something that didn't come. */
export const PlaceholderAction = (action: PlaceholderActionProps) => (
  <AppButton
    {...action}
    variant="text"
    iconRight="arrow-rotate-left"
    style={{ alignSelf: 'center', marginTop: 16 }}
  />
);
