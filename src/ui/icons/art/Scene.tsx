import type { ReactNode } from 'react';

import { useTheme } from '@/core/theme/theme';
import { Path } from '@/platform/svg';

import { Artwork } from '../Artwork';
import type { IconProps } from '../icon';
import { ink } from './ink';

type SceneProps = IconProps & { children: ReactNode };

/** The stage of an illustration, 200 units square. Its paper is light or dark with the theme, as `currentColor`. */
export const Scene = ({ children, ...props }: SceneProps) => {
  const { theme } = useTheme();
  return (
    <Artwork width={160} height={160} viewBox="0 0 200 200" {...props} color={ink.paper[theme]}>
      <Path
        d="M100 14C142 8 184 38 190 84C195 126 176 172 130 184C88 195 34 186 15 142C-2 102 14 52 50 28C66 18 82 16 100 14Z"
        fill={ink.mint}
        opacity={0.14}
      />
      {children}
    </Artwork>
  );
};
