import { Path } from 'react-native-svg';

import { logoShapes } from './art/logoShapes';
import { Artwork } from './Artwork';
import { getPaint, type IconProps } from './icon';

export const LogoMark = (props: IconProps) => (
  <Artwork width={40} height={40} viewBox="-1 -1 42 42" {...props}>
    {logoShapes.map(({ d }) => (
      <Path key={d} d={d} fill={getPaint(props)} />
    ))}
  </Artwork>
);

export const Logo = LogoMark;
