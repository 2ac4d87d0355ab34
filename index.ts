import { letKeysPress } from 'design-system/foundation';
import { registerRootComponent } from 'expo';
import { App } from './src/app/App';
import { hideCoveredPages } from './src/platform/hiddenPages';
import { loadSharedScriptLater } from './src/platform/sharedScript';

hideCoveredPages();
letKeysPress();
registerRootComponent(App);
loadSharedScriptLater();
