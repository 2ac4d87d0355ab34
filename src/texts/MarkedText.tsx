import { createElement, Fragment, type ReactNode } from 'react';

import { findText, insertValues, type MarkedTextKey, type TextTag, type TextValues } from './t';

interface MarkedTextProps<Key extends MarkedTextKey> {
  textKey: Key;
  values: TextValues<Key>;
  elements: Record<TextTag<Key>, (stretch: string) => ReactNode>;
}

/** Draws a text with markup tags as runs of the text element around it. */
export function MarkedText<Key extends MarkedTextKey>({
  textKey,
  values,
  elements,
}: MarkedTextProps<Key>) {
  // Split before the values go in, so that a value can't open a tag.
  const runs = (findText(textKey) ?? '').split(/(<\w+>.*?<\/\w+>)/);

  return createElement(
    Fragment,
    null,
    ...runs.map((run) => {
      const [, tag, stretch = ''] = /^<(\w+)>(.*)<\/\w+>$/.exec(run) ?? [];
      return tag
        ? elements[tag as TextTag<Key>](insertValues(stretch, values))
        : insertValues(run, values);
    }),
  );
}
