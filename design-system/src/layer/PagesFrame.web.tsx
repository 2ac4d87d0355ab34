/*
 * Lays pages out in a column that may shrink below its content's height.
 */
import type { ComponentProps } from 'react';

export const PagesFrame = (props: ComponentProps<'div'>) => (
  <div {...props} style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 }} />
);
