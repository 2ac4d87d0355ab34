/*
 * Puts together the page of a course: a header, tabs that collapse under the player or cover, a
 * floating button on two of the tabs, and the subscription card at the foot. The state lives in
 * useProductAccess, and this component hands it on, to the player through PlayerContext and to the
 * tabs as props. Pressing a topic, the cover or the next step calls back into that hook, which
 * changes chosen and with it the context. The notes and questions tabs lend their actions to the
 * buttons outside them through refs.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { useDeferredValue, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PRODUCT_HEADER_HEIGHT } from '#/catalogue/course/productInfoLayout';
import { QATab } from '#/discussions/questions/QATab';
import type { QATabHandle } from '#/discussions/questions/useQATab';
import { NotesTab } from '#/notes/NotesTab';
import type { NotesTabHandle } from '#/notes/useNotesTab';
import { PlayerContext } from '#/player/PlayerContext';
import { t } from '#/texts/t';
import { AppCollapsibleTabView, type CollapsibleTab } from '#/widgets/AppCollapsibleTabView';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { useFootBar } from '#/widgets/useFootBar';
import { MoreTab } from '../more/MoreTab';
import { TopicsTab } from '../topics/TopicsTab';
import { ADD_BUTTON_REACH, AddButton } from './AddButton';
import { StickySubscriptionCard } from './StickySubscriptionCard';
import { TabHeaderContent } from './TabHeaderContent';
import { type ProductAccessOptions, TabNames, useProductAccess } from './useProductAccess';

/** The page on which an owner studies a course. */
export function BoughtCoursePage(options: ProductAccessOptions) {
  const styles = useStyledTheme(createBoughtCoursePageStyles);
  const { course } = options;
  // One playerRef goes to the context and to the notes and questions tabs, so they all reach the
  // same player.
  const { playerRef, tabView, chosen, nextLesson, ...page } = useProductAccess(options);
  // The add buttons call through this ref and qaRef with optional chaining, so a press before the
  // tab has set its handle does nothing.
  const notesRef = useRef<NotesTabHandle>(null);
  const qaRef = useRef<QATabHandle>(null);
  /** Its body may come a moment after the press on it, and the button that adds to it not before. */
  const shownTab = useDeferredValue(page.focusedTab);
  // Follows shownTab and not focusedTab, so that the button and the room kept for it come and go
  // in the same render.
  const hasAddButton = shownTab === TabNames.Notes || shownTab === TabNames.Faq;
  // Notes and Faq keep 72 free for the button, the other tabs 0.
  const footBar = useFootBar(hasAddButton ? ADD_BUTTON_REACH : 0);

  // Built anew at each render, so the tabs follow the lesson in the player. While the cover shows,
  // notes get the id of nextLesson, or undefined when there is none.
  const tabs: CollapsibleTab[] = [
    {
      key: TabNames.Topics,
      title: t('access.tabNames.topics'),
      component: (
        <TopicsTab
          course={course}
          currentStepId={page.currentStep?.id}
          onHandlePressTopic={page.openStep}
        />
      ),
    },
    {
      key: TabNames.Notes,
      title: t('access.tabNames.notes'),
      component: (
        <NotesTab
          course={course}
          lessonId={(chosen?.step ?? nextLesson)?.id}
          notesRef={notesRef}
          playerRef={playerRef}
        />
      ),
    },
    {
      key: TabNames.Faq,
      title: t('access.tabNames.faq'),
      component: <QATab course={course} qaRef={qaRef} playerRef={playerRef} />,
    },
    {
      key: TabNames.More,
      title: t('access.tabNames.more'),
      component: <MoreTab course={course} />,
    },
  ];

  // The provider stands around the tabs as well as the player. With no lesson chosen the url is
  // null, while startFrom, autoPlay and subtitle are undefined.
  return (
    <PlayerContext
      value={{
        url: chosen?.url ?? null,
        startFrom: chosen?.startFrom,
        autoPlay: chosen?.autoPlay,
        subtitle: chosen?.step.subtitle,
        course,
        playerRef,
        fullScreen: page.fullScreen,
        setFullScreen: page.setFullScreen,
      }}
    >
      <View style={styles.content}>
        {/* Keys come to the way back first. */}
        <ScreenHeader
          title={course.product.title}
          titleVariant="Title_md_medium"
          onBackPress={page.goBack}
          style={styles.header}
        />
        <AppCollapsibleTabView
          ref={tabView}
          fixedHeaderHeight={PRODUCT_HEADER_HEIGHT}
          renderHeader={() => (
            <TabHeaderContent
              course={course}
              lesson={chosen?.step}
              onPlay={nextLesson ? () => page.openStep(nextLesson) : undefined}
              onNextPress={page.openNextStep}
            />
          )}
          tabs={tabs}
          initialTabKey={page.focusedTab}
          onTabChange={page.setFocusedTab}
        />
        {shownTab === TabNames.Notes && (
          <AddButton
            title={t('access.notesTab.addNote')}
            icon="Docuemtn2lineedit"
            onPress={() => notesRef.current?.handleCreateNote()}
          />
        )}
        {shownTab === TabNames.Faq && (
          <AddButton
            title={t('access.qaTab.addQuestion')}
            icon="Plus"
            onPress={() => qaRef.current?.handleCreateQA()}
          />
        )}
      </View>
      <View {...footBar}>
        <StickySubscriptionCard />
      </View>
    </PlayerContext>
  );
}

/**
 * The header lies over the tab view, whose fixedHeaderHeight is the same PRODUCT_HEADER_HEIGHT:
 * the two must stay equal, or the header covers content or leaves a gap. It comes first in the
 * tree and would be painted beneath the tabs without its zIndex.
 */
const createBoughtCoursePageStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    content: { flex: 1 },
    header: {
      position: 'absolute',
      zIndex: 1,
      top: 0,
      // Begins beside the page, and so is read before it: see `FixedHeader`.
      left: -1,
      right: 0,
      height: PRODUCT_HEADER_HEIGHT,
      paddingVertical: spacing.sds_0,
      borderBottomWidth: 0,
      backgroundColor: color.bg.primary,
    },
  });
