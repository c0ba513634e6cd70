import type { ReactNode } from 'react';
import { Pressable, type PressableProps } from 'react-native';

import { ReadAsOne } from '../text/ReadAsOne';

export type PressableFactProps = Omit<PressableProps, 'children'> & { children: ReactNode };

/** A line that is a button where it has something to do, and else is read out as text. */
export const PressableFact = ({ accessibilityRole = 'button', ...props }: PressableFactProps) => {
  if (props.onPress) return <Pressable {...props} accessibilityRole={accessibilityRole} />;
  const { accessibilityLabel, 'aria-valuetext': rest, style, children } = props;
  return (
    <ReadAsOne
      accessibilityLabel={accessibilityLabel}
      aria-valuetext={rest}
      style={typeof style === 'function' ? style({ pressed: false }) : style}
    >
      {children}
    </ReadAsOne>
  );
};
