import { reloadAppAsync } from 'expo';

/** Starts the app again from its entry: nothing held in memory survives. */
export const restartApp = () => reloadAppAsync();
