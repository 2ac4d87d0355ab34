/*
 * Loads one program by the slug of the route and shows its categories, a note when it has none, or
 * the state of the request while there is no program. The header takes the program's name.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { ProgramCategories } from './ProgramCategories';
import { programApi } from './programApi';

/** All courses for a university major. */
export function ProgramScreen({ route }: ScreenProps<'Program'>) {
  const styles = useStyledTheme(createProgramScreenStyles);
  const navigation = useAppNavigation();
  const [program, request] = useAwaited(
    programApi.getProgram(route.params.slug),
    ({ data }) => data,
    hardlyChanges,
  );
  // Depends on the name alone, so a fresh reply with the same name doesn't set the header again.
  useEffect(() => {
    navigation.setOptions({ headerTitle: program?.name ?? '' });
  }, [program?.name]);

  // Tests the data rather than the request, so a program that is there stays on screen whatever
  // the request is doing.
  if (!program) return <AwaitedContent {...request} />;
  // Catches a missing list as well as an empty one; ProgramCategories is given at least one
  // category.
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
