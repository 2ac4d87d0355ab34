import type { TextStyle, ViewStyle } from 'react-native';

export interface HtmlStyles {
  /** Of what stands in no element with a style of its own. */
  text: TextStyle;
  /** By the element's name. */
  tags: Partial<Record<string, { text?: TextStyle; box?: ViewStyle }>>;
  /** Of the bullets and numbers of lists. */
  marker: TextStyle;
  /** How far lists stand in from where their lines begin. */
  listIndent?: number;
  /** Texts keep the colours that they bring along. */
  hasOwnColors?: boolean;
}

/** Which way a text runs, and where its lines stand. */
export interface HtmlFlow {
  direction: 'rtl' | 'ltr';
  align: 'right' | 'left' | 'center' | 'justify';
}
