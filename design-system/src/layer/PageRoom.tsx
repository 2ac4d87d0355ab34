import type { PropsWithChildren } from 'react';

/** A phone keeps its pages apart by itself. */
export const PageRoom = ({ children }: PropsWithChildren) => children;
