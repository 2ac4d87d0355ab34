/*
 * Starts the gallery as the root component, after `letKeysPress` has run.
 */
import { letKeysPress } from 'design-system/foundation';
import { registerRootComponent } from 'expo';
import { Gallery } from './Gallery';

letKeysPress();
registerRootComponent(Gallery);
