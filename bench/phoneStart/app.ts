/*
 * Loads the native parts before the app, then awaits 'BTC'.
 */
import '../../phones/native';
import '../../index';

import { start } from './start';

start('BTC');
