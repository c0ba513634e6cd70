/*
 * Swaps a web page for an error state when loading fails, and back on a retry. The failure takes
 * `WebPage` off the screen, so trying again mounts a new one, which begins from the given props.
 */
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { WebPage } from '@/platform/WebPage';
import type { WebPageProps } from '@/platform/WebPage.types';

import { Empty } from './Empty';

/** A page of the web, or the way to load it again. */
export const OnlinePage = (props: Omit<WebPageProps, 'onFailure'>) => {
  const { value } = useTranlator();
  const [hasFailed, setHasFailed] = useState(false);
  if (!hasFailed) return <WebPage {...props} onFailure={() => setHasFailed(true)} />;
  return (
    <Empty
      title={value.network_error}
      description={value.chat_error_description}
      tryAgain={() => setHasFailed(false)}
    />
  );
};
