import { registerRootComponent } from 'expo'; // comes first: in the browser it installs the loader that import() needs

import { App } from '@/app/App';

registerRootComponent(App);
