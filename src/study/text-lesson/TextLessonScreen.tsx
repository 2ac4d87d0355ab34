/*
 * Shows the step in the route's params under a header with its name, and below it the buttons to
 * the steps before and after. The hook gives a function for each neighbour that can be opened, and
 * the buttons follow from which of the two are there.
 */
import { AppButton, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { TextLessonContent } from './TextLessonContent';
import { useTextLesson } from './useTextLesson';

/** A step of an owned course to read, with the ways to its neighbours. */
export function TextLessonScreen({ route: { params } }: ScreenProps<'TextLesson'>) {
  const styles = useStyledTheme(createTextLessonScreenStyles);
  const { openNext, openPrevious } = useTextLesson(params);
  const { step } = params;

  // The key makes the content mount anew for another step, so state such as an opened answer
  // doesn't carry over. The bar is left out when there is no neighbour at all. With only a next
  // step, an empty view takes the place of the previous button: space-between would otherwise move
  // the next one to the other side.
  return (
    <>
      <AppHeader back options={{ headerTitle: step.name }} />
      <View style={styles.content}>
        <TextLessonContent key={step.id} step={step} />
      </View>
      {(openNext || openPrevious) && (
        <View style={styles.steps}>
          {openPrevious ? (
            <AppButton
              title={t('player.prevStep')}
              appearance="text"
              size="lg"
              iconRight="ArrowRight2"
              onPress={openPrevious}
            />
          ) : (
            <View />
          )}
          {openNext && (
            <AppButton
              title={t('player.nextStep')}
              appearance="text"
              size="lg"
              iconLeft="ArrowLeft2"
              onPress={openNext}
            />
          )}
        </View>
      )}
    </>
  );
}

const createTextLessonScreenStyles = ({ border, color, spacing }: Theme) =>
  StyleSheet.create({
    content: { flex: 1 },
    steps: {
      flexDirection: 'row-reverse',
      justifyContent: 'space-between',
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_8,
      borderTopWidth: border.border_size_1,
      borderColor: color.border.divider,
    },
  });
