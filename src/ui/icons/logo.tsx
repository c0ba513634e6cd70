import { Circle, G, Path } from 'react-native-svg';

import { logoShapes } from './art/logoShapes';
import { Artwork } from './Artwork';
import { getPaint, type IconProps } from './icon';

const Mark = ({ paint }: { paint: ReturnType<typeof getPaint> }) =>
  logoShapes.map(({ d }) => <Path key={d} d={d} fill={paint} />);

export const LogoMark = (props: IconProps) => (
  <Artwork width={40} height={40} viewBox="-1 -1 42 42" {...props}>
    <Mark paint={getPaint(props)} />
  </Artwork>
);

/** The mark with the app's name. */
export const Logo = (props: IconProps) => (
  <Artwork width={100} height={30} viewBox="0 0 100 30" {...props}>
    <G transform={[0.5, 0, 0, 0.5, 0.3, 5]}>
      <Mark paint={getPaint(props)} />
    </G>
    <G stroke={getPaint(props)} strokeWidth={2.1} strokeLinecap="round" strokeLinejoin="round">
      <Circle cx={32} cy={14.5} r={6.4} />
      <Path d="M33.9 16.9l4.1 4" />
      <Path d="M42.3 16.6h8.5A4.25 4.25 0 1 0 49.4 19.8" />
      <Path d="M54.2 12.4l3.7 8.4 3.7-8.4" />
      <Path d="M65.6 7.6v13.2" />
      <Circle cx={74.2} cy={16.6} r={4.25} />
      <Path d="M82.5 12.4v8.4M82.5 16.6c0-2.7 1.5-4.2 4-4.2" />
      <Circle cx={93.7} cy={16.6} r={4.25} />
      <Path d="M97.95 12.4v8.4" />
    </G>
  </Artwork>
);
