import { registerRootComponent } from 'expo';
import { App } from './src/app/App';
import { hideCoveredPages } from './src/platform/hiddenPages';
import { loadSharedScriptLater } from './src/platform/sharedScript';

hideCoveredPages();
registerRootComponent(App);
loadSharedScriptLater();
