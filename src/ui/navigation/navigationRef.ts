import { createNavigationContainerRef } from '@react-navigation/native';

import type { Routes } from './routes';

export const navigationRef = createNavigationContainerRef<Routes>();
