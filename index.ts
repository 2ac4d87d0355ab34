import { registerRootComponent } from 'expo';
import { App } from './src/app/App';
import { loadSharedScriptLater } from './src/platform/sharedScript';

registerRootComponent(App);
loadSharedScriptLater();
