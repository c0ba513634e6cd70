import { NativeHtmlList as EngineHtmlList, type NativeHtmlListProps } from './engine/NativeHtmlList';
import { SITE_BASE_URL } from './siteBaseUrl';
import { useHtmlSettings } from './useHtmlSettings';

/** A long HTML text in the app's look, as a recycling list that fills its parent. */
export const NativeHtmlList = (props: NativeHtmlListProps) => (
  <EngineHtmlList baseUrl={SITE_BASE_URL} {...props} {...useHtmlSettings()} />
);
