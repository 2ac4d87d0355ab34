/*
 * Shows interview questions in sections by category, with a sticky tab bar once there are two or
 * more. groupQuestions makes the sections, and useReadingTabs ties them to the bar: it supplies
 * the active key, the handler of a tab press, the refs of the sections and the scroll props. The
 * bar's measured height goes back into that hook as room.
 */
import { AppText, commonStyles, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { decodeReferences } from '#/core/html/decodeReferences';
import type { InterviewQuestion } from '#/core/records/CourseStep';
import { t } from '#/texts/t';
import { TabBar } from '#/widgets/tab-view/TabBar';
import { useReadingTabs } from '#/widgets/tab-view/useReadingTabs';
import { groupQuestions } from './groupQuestions';
import { TechnicalBox } from './TechnicalBox';
import { LONGEST_LINE } from './TextPage';

/** The questions of job interviews by category, under tabs that follow the reader. */
export function Technical({ questions }: { questions: InterviewQuestion[] }) {
  const styles = useStyledTheme(createTechnicalStyles);
  // Grouping yields a category once, so its raw name can serve as tab key, section ref and React
  // key. Questions without a category share the empty name. Decoding is left to the places that
  // show the name, and the keys stay as sent.
  const categories = groupQuestions(questions);
  // With a single category the hook still runs, as hooks must on each render, but its scroll props
  // aren't used. The sticky index has to go along with the bar: without one, the first child would
  // be a section, and that would stick.
  const hasTabs = categories.length > 1;
  // Stays 0 until the bar has been laid out.
  const [barHeight, setBarHeight] = useState(0);
  const { activeKey, openSection, sectionRef, scroll } = useReadingTabs(
    categories.map(({ category }) => category),
    { room: barHeight, reads: 'last reached' },
  );

  // Of all boxes, just the first question of the first category starts open.
  return (
    <ScrollView
      {...(hasTabs && { ...scroll, stickyHeaderIndices: [0] })}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      {hasTabs && (
        <View onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}>
          <TabBar
            tabs={categories.map(({ category }) => ({
              key: category,
              title: decodeReferences(category),
            }))}
            activeKey={activeKey}
            onSwitch={openSection}
          />
        </View>
      )}
      {categories.map(({ category, questions: items }, index) => (
        <View key={category} ref={sectionRef(category)} style={styles.section}>
          <View style={styles.header}>
            <View style={styles.bullet} />
            <AppText variant="Title_md_demibold" style={commonStyles.flex1}>
              {titleOf(decodeReferences(category))}
            </AppText>
          </View>
          {items.map((item, place) => (
            <TechnicalBox key={String(place)} item={item} isOpen={index === 0 && place === 0} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Takes the decoded name. One that already contains سوالات stands as it is; others are put into
 * the title text, which would otherwise repeat the word.
 */
const titleOf = (category: string) =>
  category.includes('سوالات') ? category : t('access.interviewCategoryTitle', { category });

/**
 * The width limit is on the sections and not on the page, which leaves the tab bar the full width.
 * On a page 1000 wide, a section takes 680 and leaves 160 at either side.
 */
const createTechnicalStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    page: { paddingBottom: spacing.sds_32 },
    section: {
      width: '100%',
      maxWidth: LONGEST_LINE,
      alignSelf: 'center',
      gap: spacing.sds_12,
      paddingTop: spacing.sds_24,
      paddingHorizontal: spacing.sds_16,
    },
    header: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    bullet: {
      width: spacing.sds_6,
      height: spacing.sds_6,
      borderRadius: radius.full,
      backgroundColor: color.bg.brand,
    },
  });
