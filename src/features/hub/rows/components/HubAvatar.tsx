import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { RoundPicture } from '@/ui/images/RoundPicture';

type Props = { address?: string; size: number };

/** The round picture of a user of the hub. */
export const HubAvatar = ({ address, size }: Props) => {
  const { color } = useTheme();
  if (!address) return <Icons.ProfileMenu width={size} height={size} stroke={color.COLOR_TEXT_200} />;
  return <RoundPicture address={address} size={size} backgroundColor={color.COLOR_SURFACE_200} />;
};
