import { registerRootComponent } from 'expo';
import { App } from './src/app/App';
import { leaveHiddenPagesUnmeasured } from './src/platform/hiddenPages';
import { loadSharedScriptLater } from './src/platform/sharedScript';

leaveHiddenPagesUnmeasured();
registerRootComponent(App);
loadSharedScriptLater();
