import { registerRootComponent } from 'expo'; // comes first: in the browser it installs the loader that import() needs

import { App } from '@/app/App';
import { push } from '@/platform/push';

// a push can start the app without its screens
push.listenInBackground();
registerRootComponent(App);
