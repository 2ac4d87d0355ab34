import { AppText, type Theme, useStyledTheme } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAcceptedReply } from '#/core/requests/useAcceptedReply';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { t } from '#/texts/t';
import { FailurePlaceholder } from '#/widgets/FailurePlaceholder';
import { PageSpinner } from '#/widgets/PageSpinner';
import { ProgramCategories } from './ProgramCategories';
import { programApi } from './programApi';

/** All courses for a university major. Another major on the open page starts at its top. */
export const ProgramScreen = ({ route: { params } }: ScreenProps<'Program'>) => (
  <StudyProgram key={params.slug} slug={params.slug} />
);

function StudyProgram({ slug }: { slug: string }) {
  const styles = useStyledTheme(createProgramScreenStyles);
  const navigation = useAppNavigation();
  const { data, error, mutate } = useRequestImmutable(programApi.getProgram(slug));
  const program = useAcceptedReply(data)?.data;
  useEffect(() => {
    navigation.setOptions({ headerTitle: program?.name ?? '' });
  }, [program?.name]);

  if (!program) {
    const failure = error ?? data;
    if (!failure) return <PageSpinner />;
    const reload = () => mutate(undefined, { revalidate: true });
    return <FailurePlaceholder failure={failure} onRetryPress={reload} />;
  }
  if (!program.categories?.length) {
    return (
      <View style={styles.middle}>
        <AppText textAlign="center" color="secondary">
          {t('program.empty')}
        </AppText>
      </View>
    );
  }
  return <ProgramCategories categories={program.categories} />;
}

const createProgramScreenStyles = ({ color }: Theme) =>
  StyleSheet.create({
    middle: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: color.bg.primary,
    },
  });
