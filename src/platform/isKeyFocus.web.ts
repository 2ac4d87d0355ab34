/*
 * Leaves it to the browser's `:focus-visible` whether keys brought the focus.
 */
import type { FocusEvent } from 'react';

export const isKeyFocus = ({ target }: FocusEvent) => target.matches(':focus-visible');
