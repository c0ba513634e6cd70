import type { ReactNode } from 'react';
import { View } from 'react-native';

import { isPictureAddress } from './pictureAddress';
import { RemoteImage } from './RemoteImage';
import { RoundPicture } from './RoundPicture';

type Props = {
  /** The diameter. */
  size: number;
  /** An address or a record that holds one; empty for a coin without a logo. */
  logo?: unknown;
  /** Of the disc that stands in for a missing logo. */
  coinColor?: string;
  placeholder?: ReactNode;
};

const FAINT = 'rgba(128, 128, 128, 0.15)';

/** The round logo of a coin or whatever else a list names, drawn with a single view. */
export const CoinLogo = ({ size, logo, coinColor, placeholder }: Props) => {
  if (isPictureAddress(logo) && !placeholder) {
    return <RoundPicture address={logo} size={size} backgroundColor={FAINT} />;
  }
  const circle = { width: size, height: size, borderRadius: size / 2 || 999 };
  if (!logo) return <View style={[circle, { backgroundColor: coinColor }]} />;
  return (
    <RemoteImage
      source={logo}
      resizeMode="contain"
      placeholder={placeholder ?? <View style={[circle, { backgroundColor: FAINT }]} />}
      style={circle}
      imageStyle={circle}
    />
  );
};
