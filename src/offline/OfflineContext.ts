import { createContext } from 'react';
import { openOffline } from './openOffline';

/** Outside of the provider nothing is downloaded, as for someone who isn't signed in. */
export const OfflineContext = createContext(openOffline(null));
OfflineContext.displayName = 'OfflineContext';
