/*
 * Runs the rich text editor in a box of fixed height and prints what it last reported beneath it.
 */
import { AppText } from 'design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { QuillEditor } from '#/editor/QuillEditor';
import { Specimens } from '../Specimens';

export function EditorSection() {
  // Filled by the debounced callback, so it can trail behind the typing.
  const [report, setReport] = useState('');
  return (
    <Specimens title="QuillEditor" isColumn>
      <View style={{ height: 320 }}>
        <QuillEditor placeholder="اینجا بنویسید..." onChangeDebounced={setReport} />
      </View>
      <AppText textAlign="left" forcePersianNumbers={false}>
        {report}
      </AppText>
    </Specimens>
  );
}
