import { Path } from '@/platform/svg';

import { logoShapes } from './art/logoShapes';
import { Artwork } from './Artwork';
import { getPaint, type IconProps } from './icon';

// one path for each: the first frame shows the mark twice
const mark = logoShapes.map(({ d }) => d).join('');

const name = [
  'M25.6 14.5a6.4 6.4 0 1 1 12.8 0a6.4 6.4 0 1 1 -12.8 0Z',
  'M33.9 16.9l4.1 4',
  'M42.3 16.6h8.5A4.25 4.25 0 1 0 49.4 19.8',
  'M54.2 12.4l3.7 8.4 3.7-8.4',
  'M65.6 7.6v13.2',
  'M69.95 16.6a4.25 4.25 0 1 1 8.5 0a4.25 4.25 0 1 1 -8.5 0Z',
  'M82.5 12.4v8.4M82.5 16.6c0-2.7 1.5-4.2 4-4.2',
  'M89.45 16.6a4.25 4.25 0 1 1 8.5 0a4.25 4.25 0 1 1 -8.5 0Z',
  'M97.95 12.4v8.4',
].join('');

export const LogoMark = (props: IconProps) => (
  <Artwork width={40} height={40} viewBox="-1 -1 42 42" {...props}>
    <Path d={mark} fill={getPaint(props)} />
  </Artwork>
);

/** The mark with the app's name. */
export const Logo = (props: IconProps) => (
  <Artwork width={100} height={30} viewBox="0 0 100 30" {...props}>
    <Path d={mark} transform={[0.5, 0, 0, 0.5, 0.3, 5]} fill={getPaint(props)} />
    <Path d={name} stroke={getPaint(props)} strokeWidth={2.1} strokeLinecap="round" strokeLinejoin="round" />
  </Artwork>
);
