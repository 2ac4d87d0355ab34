/*
 * Shows a section with one FileBox for each kind of file that the course is flagged to have. The
 * flags in course_content decide whether a group appears, and download_links decides what it
 * offers, so a flagged group without a link still shows its title. Guests see the same groups,
 * locked, below a prompt to sign in.
 */
import { CourseSection } from '#/catalogue/course/CourseSection';
import { useAuth } from '#/core/auth/useAuth';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';
import { SignInPrompt } from '../SignInPrompt';
import { FileBox } from './FileBox';

/** The files that come with the course, in up to three groups. */
export function Files({ product }: { product: Product }) {
  const { isLoggedIn } = useAuth();
  // The empty defaults let a product that lacks both fields render the section without groups.
  const { course_content: content = {}, download_links: links = {} } = product;
  return (
    <CourseSection title={t('freeCourse.filesWith')}>
      {!isLoggedIn && <SignInPrompt text={t('freeCourse.firstLoginToDownload')} />}
      {content.has_pdf && (
        <FileBox
          icon="Documentpdf"
          title={t('freeCourse.filesWithSlides')}
          downloadItem={links.note_download}
        />
      )}
      {content.has_file && (
        <FileBox
          icon="Foldercode"
          title={t('freeCourse.filesWithCodes')}
          downloadItem={links.file_download}
        />
      )}
      {content.has_reference && (
        <FileBox
          icon="FolderFilezip1"
          title={t('freeCourse.filesWithOthers')}
          downloadItem={links.tools_download}
        />
      )}
    </CourseSection>
  );
}
