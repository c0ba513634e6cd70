import { type ReactNode, Suspense } from 'react';

/** Around every screen: an empty page while its code is loading. */
export const renderLoadedScreen = ({ children }: { children: ReactNode }) => <Suspense>{children}</Suspense>;
