/*
 * Builds the page of a free video course from the slug in its route. useFreeProduct supplies the
 * data, the tab state and the handlers; while it has no product, AwaitedPage stands in for the
 * page. With a product the header, player and tab bar appear, and the sections follow once the
 * lesson is there too. FreeCourseContext spans the whole page, so that blocks deep inside it can
 * reach page.context without props, and page.wanted decides which of the two sheets at the end is
 * open.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CourseHtmlRenderer } from '#/catalogue/course/CourseHtmlRenderer';
import { InstructorCard } from '#/catalogue/course/InstructorCard';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { isAudioType } from '#/core/product/productTraits';
import { Player } from '#/player/Player';
import { PlayerContext } from '#/player/PlayerContext';
import { type PlainTextKey, t } from '#/texts/t';
import { AwaitedPage } from '#/widgets/AwaitedPage';
import { stickyScrollView, stickyStyle } from '#/widgets/tab-view/stickySection';
import { TabBar } from '#/widgets/tab-view/TabBar';
import { Comments } from './comments/Comments';
import { FirstWatchVideoModal } from './FirstWatchVideoModal';
import { FreeCourseContext } from './FreeCourseContext';
import { Files } from './files/Files';
import { Header } from './Header';
import { KeyMoments } from './KeyMoments';
import { RelatedProducts } from './RelatedProducts';
import { type Block, useFreeProduct } from './useFreeProduct';
import { getCoverImage } from './video/getCoverImage';

/**
 * Record<Block, …> makes the compiler demand a title for a newly added block. The same keys name
 * the tabs and the section refs, so a tab finds its section only if both use one key. page.blocks
 * sets which tabs show and in what order, and since the tab keys come from there, onSwitch can
 * cast a key back to Block.
 */
const TAB_TITLES: Record<Block, PlainTextKey> = {
  moments: 'freeCourse.courseContent',
  files: 'freeCourse.filesWith',
  related: 'freeCourse.relatedCourse',
  comments: 'freeCourse.userComments',
};

/**
 * Passed to CourseHtmlRenderer as the height of the folded description.
 */
const DESCRIPTION_HEIGHT = 120;

/** A free course of one video. */
function FreeProduct({ route }: ScreenProps<'FreeCourse'>) {
  const styles = useStyledTheme(createFreeProductScreenStyles);
  // The empty default lets is_favorite and rating be read without a check when there is no user
  // record. What is not named here, such as the request, the context and the handlers, is gathered
  // in page.
  const { product, user = {}, lesson, tabs, player, ...page } = useFreeProduct(route.params.slug);
  // The same ref goes to Player and, as part of player, into PlayerContext, so whatever reads that
  // context holds the handle of the player mounted here.
  const { playerRef } = player;

  // Hooks must stay above this return, since React needs the same ones to run in each render.
  // Below it product is known to exist, but lesson may still be missing: the tab bar is then
  // already drawn while no section ref is attached yet.
  if (!product) return <AwaitedPage {...page.request} />;
  // Only the first instructor gets a card. A missing or empty list gives undefined, and the block
  // is left out.
  const instructor = product.instructors?.[0];
  return (
    <FreeCourseContext value={page.context}>
      <ScrollView
        {...tabs.scroll}
        {...stickyScrollView}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <View>
          <Header product={product} isFavorite={user.is_favorite} />
          <PlayerContext value={{ ...player, course: { product, user } }}>
            <Player
              ref={playerRef}
              coverImage={getCoverImage(product)}
              audioMode={isAudioType(product.attribute_type)}
              onPlay={page.handlePlay}
              onProgress={page.handleProgress}
              style={styles.player}
            />
          </PlayerContext>
        </View>
        <View style={stickyStyle}>
          <TabBar
            tabs={page.blocks.map((block) => ({ key: block, title: t(TAB_TITLES[block]) }))}
            activeKey={tabs.activeKey}
            onSwitch={(key) => tabs.openSection(key as Block)}
          />
        </View>
        {lesson && (
          <>
            <View ref={tabs.sectionRef('moments')} style={styles.block}>
              <KeyMoments
                moments={lesson.sections ?? []}
                activeIndex={page.activeKeyMomentIndex}
                onPress={page.playKeyMoment}
              />
            </View>
            <View style={styles.block}>
              <CourseHtmlRenderer
                title={product.title}
                content={product.description_data?.description}
                foldedHeight={DESCRIPTION_HEIGHT}
                isArrowLast
              />
            </View>
            {page.hasFiles && (
              <View ref={tabs.sectionRef('files')} style={styles.block}>
                <Files product={product} />
              </View>
            )}
            <View ref={tabs.sectionRef('related')} style={styles.block}>
              <RelatedProducts productId={product.id} />
            </View>
            {instructor && (
              <View style={[styles.block, styles.instructor]}>
                <InstructorCard instructor={instructor} />
              </View>
            )}
            <View ref={tabs.sectionRef('comments')}>
              <Comments product={product} ownRate={user.rating?.rate} />
            </View>
          </>
        )}
      </ScrollView>
      <FirstWatchVideoModal
        show={page.wanted === 'comment'}
        title={t('freeCourse.submitCommentOnly')}
        description={t('freeCourse.firstViewToSubmitComment')}
        onWatch={page.watchNow}
        onClose={() => page.stopAsking('comment')}
      />
      <FirstWatchVideoModal
        show={page.wanted === 'files'}
        title={t('freeCourse.getFilesNote')}
        description={t('freeCourse.getFilesNoteDescription')}
        onWatch={page.watchNow}
        onClose={() => page.stopAsking('files')}
      />
    </FreeCourseContext>
  );
}

/**
 * Importers see FreeProductScreen, while the function, and with it the component name React
 * reports, stays FreeProduct.
 */
export { FreeProduct as FreeProductScreen };

/**
 * At a width of 360 the player is 360 × 9 / 16 = 202.5 high. The comments section does not use
 * block, because Comments sets its own padding and paints its background from edge to edge.
 */
const createFreeProductScreenStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    // Whatever the film: the page must not jump under a finger.
    player: { aspectRatio: 16 / 9 },
    block: { paddingHorizontal: spacing.sds_16 },
    instructor: { marginBottom: spacing.sds_24 },
  });
