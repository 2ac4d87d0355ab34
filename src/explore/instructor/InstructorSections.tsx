import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type PlainTextKey, t } from '#/texts/t';
import { TabBar } from '#/widgets/tab-view/TabBar';

interface InstructorSectionsProps {
  activeIndex?: number;
  hasCourses: boolean;
  onClickSectionItem: (index: number) => void;
}

const TITLES: PlainTextKey[] = [
  'instructor.introduction',
  'instructor.educationalResume',
  'instructor.achievements',
];

/** The tabs follow the reading. They stay as they were first drawn. */
export function InstructorSections({
  activeIndex,
  hasCourses,
  onClickSectionItem,
}: InstructorSectionsProps) {
  const [tabs] = useState(() =>
    [...TITLES, ...(hasCourses ? (['instructor.tutorials'] as const) : [])].map((key, index) => ({
      key: String(index),
      title: t(key),
    })),
  );
  return (
    <TabBar
      tabs={tabs}
      activeKey={String(activeIndex)}
      onSwitch={(key) => onClickSectionItem(Number(key))}
      style={styles.bar}
    />
  );
}

// A little higher than a section that was pressed stands under the edge: its heading is just in view.
const styles = StyleSheet.create({ bar: { paddingTop: 10 } });
