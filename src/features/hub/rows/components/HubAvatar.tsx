import { useTheme } from '@/core/theme/theme';
import { Picture } from '@/platform/Picture';
import { Icons } from '@/ui/icons/Icons';

type Props = { address?: string; size: number };

/** The round picture of a user of the hub. */
export const HubAvatar = ({ address, size }: Props) => {
  const { color } = useTheme();
  if (!address) return <Icons.ProfileMenu width={size} height={size} stroke={color.COLOR_TEXT_200} />;
  return <Picture address={address} size={size} borderRadius={size / 2} backgroundColor={color.COLOR_SURFACE_200} />;
};
