import { Circle, Path } from '@/platform/svg';

import { Artwork } from './Artwork';
import { getPaint, type IconProps } from './icon';

export const RadioOn = (props: IconProps) => (
  <Artwork width={24} height={24} viewBox="0 0 24 24" {...props}>
    <Circle cx={12} cy={12} r={10} fill="none" stroke={getPaint(props)} strokeWidth={1.8} />
    <Circle cx={12} cy={12} r={5.5} fill={getPaint(props)} />
  </Artwork>
);

/** The mark of a rising price; callers turn it over for a falling one. */
export const Triangle = (props: IconProps) => (
  <Artwork width={10} height={10} viewBox="0 0 10 10" {...props}>
    <Path
      d="M5 2.2 8.8 7.6H1.2z"
      fill={getPaint(props)}
      stroke={getPaint(props)}
      strokeWidth={1.6}
      strokeLinejoin="round"
    />
  </Artwork>
);
