import { type ComponentType, createContext, Fragment, type PropsWithChildren } from 'react';

/** What the app puts around the content of each sheet and modal, so that a failure stays in there. */
export const ContentBoundary = createContext<ComponentType<PropsWithChildren>>(Fragment);
