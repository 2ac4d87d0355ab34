import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { defaultFilter } from '#/core/records/ExploreParams';

export function useCertificationSection() {
  const navigation = useAppNavigation();
  return {
    onViewCoursesPress: () =>
      navigation.navigate('Explore', {
        startWithSearch: false,
        filters: { ...defaultFilter, publishStatus: 'published', certificateType: 'with' },
      }),
  };
}
