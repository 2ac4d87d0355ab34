import { createContext } from 'react';

/** Whether something else is shown in the page's place: what runs in it waits. */
export const CoveredContext = createContext(false);
