import { createNavigationContainerRef } from '@react-navigation/native';

import type { Routes } from './routes';

export const navigationRef = createNavigationContainerRef<Routes>();

/** The page above all others, once there is one. */
export const getFrontPage = () => (navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1) : undefined);
