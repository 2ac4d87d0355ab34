/*
 * Lists the downloadable files of the course in the route's params, one card for each.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { AttachedFileCard } from './AttachedFileCard';
import { getAttachedFiles } from './getAttachedFiles';

/** The files that come with an owned course. */
export function AttachedFilesScreen({ route: { params } }: ScreenProps<'AttachedFiles'>) {
  const styles = useStyledTheme(createAttachedFilesScreenStyles);
  // The title serves as the key, which holds as long as the files' titles differ. A course without
  // files leaves the page empty, with no text in its place.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {getAttachedFiles(params.course.product).map((file) => (
        <AttachedFileCard key={file.title} file={file} />
      ))}
    </ScrollView>
  );
}

const createAttachedFilesScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { gap: spacing.sds_12, padding: spacing.sds_16 },
  });
