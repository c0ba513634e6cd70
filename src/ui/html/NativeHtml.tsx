import { memo } from 'react';

import { NativeHtml as EngineHtml, type NativeHtmlProps } from './engine/NativeHtml';
import { SITE_BASE_URL } from './siteBaseUrl';
import { useHtmlSettings } from './useHtmlSettings';

/** HTML in the app's look, for comments and other short texts. Memoised by hand: lists draw many of them. */
export const NativeHtml = memo(function NativeHtml(props: NativeHtmlProps) {
  return <EngineHtml baseUrl={SITE_BASE_URL} {...props} {...useHtmlSettings()} />;
});
