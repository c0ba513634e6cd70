import { View } from 'react-native';

import { Picture } from '@/platform/Picture';

import { usePictureFailure } from './usePictureFailure';

type Props = { address: string; size: number; backgroundColor: string };

/** A small round picture; a disc in its place until it has come. */
export const RoundPicture = ({ address, size, backgroundColor }: Props) => {
  const { hasFailed, fail, attempt } = usePictureFailure(address);
  const look = { borderRadius: size / 2 || 999, backgroundColor };
  if (hasFailed) return <View style={[look, { width: size, height: size }]} />;
  return <Picture address={address} size={size} onFailure={fail} attempt={attempt} {...look} />;
};
