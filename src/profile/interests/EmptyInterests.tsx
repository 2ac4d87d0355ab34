import { useTheme } from 'design-system';
import { Path } from 'react-native-svg';
import { t } from '#/texts/t';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { PlaceholderButton } from '#/widgets/PlaceholderButton';
import { Drawing } from '#/widgets/pictures/Drawing';
import { InterestsPicture } from './InterestsPicture';

export const EmptyInterests = ({ onAddPress }: { onAddPress: () => void }) => (
  <PagePlaceholder
    image={<InterestsPicture />}
    title={t('profile.emptyInterestsTitle')}
    description={t('profile.emptyInterestsDescription')}
  >
    <PlaceholderButton
      title={t('profile.addInterest')}
      rightComponent={() => <AddInterestPicture />}
      onPress={onAddPress}
    />
  </PagePlaceholder>
);

const AddInterestPicture = () => (
  <Drawing width={24} height={24}>
    <Path
      d="M12 20 4.7 12.9a4.9 4.9 0 1 1 7.3-6.4 4.9 4.9 0 0 1 8.5 4.5M17 14v6m-3-3h6"
      stroke={useTheme().color.icon.onBrand}
      strokeWidth={1.5}
    />
  </Drawing>
);
