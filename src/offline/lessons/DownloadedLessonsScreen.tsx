/*
 * Lists the downloaded lessons of a course, and offers to open or delete one, go to the course or
 * delete them all. The hook holds the state and the actions, while the components here only draw
 * them. The options sheet leads on to the deletion sheet, and both are driven by the hook's one
 * set of sheets.
 */
import { AppText, commonStyles, IconButton, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { Divider } from '#/widgets/Divider';
import { RecycledList } from '#/widgets/RecycledList';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { OptionsSheet } from '#/widgets/sheets/OptionsSheet';
import { DeleteCourseSheet } from '../DeleteCourseSheet';
import { DownloadedLessonItem } from './DownloadedLessonItem';
import { useDownloadedLessonsScreen } from './useDownloadedLessonsScreen';

/** The lessons of one course that are on the device. */
export function DownloadedLessonsScreen({ route }: ScreenProps<'DownloadedLessons'>) {
  const styles = useStyledTheme(createDownloadedLessonsScreenStyles);
  const page = useDownloadedLessonsScreen(route.params);
  const { open, goOnWith, propsOf } = page.sheets;

  // The header and both sheets stand outside the awaited content, so that they are there while the
  // course loads or has failed to load.
  return (
    <>
      <ScreenHeader
        title={t('profile.courseLessons')}
        onBackPress={page.goBack}
        rightElement={
          <IconButton
            icon="Infomenu"
            size="md"
            accessibilityLabel={t('profile.options')}
            onPress={() => open('options')}
          />
        }
      />
      {!!page.title && (
        <View style={styles.title}>
          <AppText variant="Title_md_demibold">{page.title}</AppText>
        </View>
      )}
      <Lessons {...page} />
      <OptionsSheet
        {...propsOf('options')}
        title={t('profile.options')}
        options={[
          { key: 'goToCourse', label: t('profile.goToCoursePage'), onPress: page.goToCourse },
          {
            key: 'deleteAll',
            label: t('profile.deleteAllLessons'),
            // The hook compares the open sheet with this name: while it is 'deletion', the screen
            // stays even when the last lesson is gone. A new name has to be changed there, too.
            onPress: () => goOnWith('deletion'),
          },
        ]}
      />
      <DeleteCourseSheet {...propsOf('deletion')} productId={page.productId} title={page.title} />
    </>
  );
}

/**
 * Gets the whole page and takes what the list needs. The deleted id is handed on as extraData as
 * well, since it changes how a row looks without changing its lesson.
 */
function Lessons({
  lessons,
  request,
  deletedId,
  openLesson,
  deleteLesson,
}: ReturnType<typeof useDownloadedLessonsScreen>) {
  return (
    <AwaitedContent {...request}>
      <RecycledList
        data={lessons}
        keyExtractor={({ id }) => String(id)}
        extraData={deletedId}
        renderItem={({ item }) => (
          <DownloadedLessonItem
            lesson={item}
            isDeleting={item.id === deletedId}
            onPress={() => openLesson(item)}
            onDelete={() => deleteLesson(item)}
          />
        )}
        ItemSeparatorComponent={LessonDivider}
      />
    </AwaitedContent>
  );
}

/**
 * Defined outside the list's component, because a component created anew with each render would be
 * mounted anew, too.
 */
const LessonDivider = () => <Divider style={commonStyles.mh16} />;

const createDownloadedLessonsScreenStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    title: {
      margin: spacing.sds_16,
      padding: spacing.sds_12,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.brandLight,
    },
  });
