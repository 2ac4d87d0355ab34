import { AppText, Spinner, type Theme, useStyledTheme, useTheme } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { t } from '#/texts/t';
import { ProgramCategories } from './ProgramCategories';
import { programApi } from './programApi';

/** All courses for a university major. */
export function ProgramScreen({ route }: ScreenProps<'Program'>) {
  const slug = route.params?.slug ?? '';
  const styles = useStyledTheme(createProgramScreenStyles);
  const { color } = useTheme();
  const navigation = useAppNavigation();
  const answer = useRequestImmutable(slug ? programApi.getProgram(slug) : null);
  useFailureMessage(answer, slug);

  const program = answer.data?.status ? answer.data.data : undefined;
  useEffect(() => {
    navigation.setOptions({ headerTitle: program?.name ?? '' });
  }, [program?.name]);

  if (slug && !answer.data && !answer.error) {
    return (
      <View style={styles.middle}>
        <Spinner size={32} color={color.icon.brand} />
      </View>
    );
  }
  if (!program?.categories?.length) {
    return (
      <View style={styles.middle}>
        <AppText textAlign="center" color="secondary">
          {t('program.empty')}
        </AppText>
      </View>
    );
  }
  return <ProgramCategories key={slug} categories={program.categories} />;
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
