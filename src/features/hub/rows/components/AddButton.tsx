import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { FloatButton } from '@/ui/layout/FloatButton';

type Props = {
  label: string;
  onPress: () => void;
};

/** Floats over a list and begins something new. */
export const AddButton = ({ label, onPress }: Props) => {
  const { color } = useTheme();
  return (
    <FloatButton
      accessibilityLabel={label}
      onPress={onPress}
      renderIcon={<Icons.Add width={20} height={20} stroke={color.COLOR_ON_PRIMARY} />}
    />
  );
};
