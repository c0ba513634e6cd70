import type { ComponentProps } from 'react';

import { useDirection } from '@/core/language/direction';

import { Text } from './Text';
import { getDirectionMark, getWritingDirection } from './writingDirection';

type Props = Omit<ComponentProps<typeof Text>, 'children'> & {
  children?: string;
  /** Stands where its letters begin, as what fills several lines does; names stand where the page begins. */
  takesItsSide?: boolean;
};

/** What somebody has written, in whatever language: it runs as its letters do. */
export const WrittenText = ({ children = '', takesItsSide, style, ...props }: Props) => {
  const page = useDirection().text;
  const writingDirection = getWritingDirection(children, page.writingDirection);
  const ownSide = writingDirection === 'rtl' ? 'right' : 'left';
  return (
    <Text {...props} style={[{ textAlign: takesItsSide ? ownSide : page.textAlign, writingDirection }, style]}>
      {getDirectionMark(children, writingDirection) + children}
    </Text>
  );
};
