/*
 * Loads the native parts before the empty app, then awaits 'ready'.
 */
import '../../phones/native';
import '../emptyApp/index';

import { start } from './start';

start('ready');
