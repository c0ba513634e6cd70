import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { FloatButton } from '@/ui/layout/FloatButton';

type Props = {
  label: string;
  onPress: () => void;
  /** What lies over the end of the list. */
  bottomInset: number;
};

/** Floats over a list and begins something new. */
export const AddButton = ({ label, onPress, bottomInset }: Props) => {
  const { color } = useTheme();
  return (
    <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, { bottom: bottomInset }]}>
      <FloatButton
        accessibilityLabel={label}
        onPress={onPress}
        renderIcon={<Icons.Add width={20} height={20} stroke={color.COLOR_ON_PRIMARY} />}
      />
    </View>
  );
};
