import { type ComponentProps, useEffect } from 'react';

import { announce } from '@/platform/announce';

import { Text } from './Text';

type Props = ComponentProps<typeof Text> & { children: string };

/** A message that screen readers read out as soon as it shows or changes. */
export const LiveText = (props: Props) => {
  useEffect(() => announce(props.children), [props.children]);
  // Android hears of the second alone: React Native hands `aria-live` on for views, not for texts
  return <Text aria-live="polite" accessibilityLiveRegion="polite" {...props} />;
};
