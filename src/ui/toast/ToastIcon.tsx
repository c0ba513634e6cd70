import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';

import { Icons } from '../icons/Icons';

const looks = {
  success: { Icon: Icons.Toast_Success, fill: 'COLOR_GREEN_LIGHT', stroke: 'COLOR_GREEN_PRIMARY' },
  fail: { Icon: Icons.Toast_Fail, fill: 'COLOR_RED_LIGHT', stroke: 'COLOR_RED_PRIMARY' },
  warning: { Icon: Icons.Toast_Warning, fill: 'COLOR_YELLOW_LIGHT', stroke: 'COLOR_YELLOW_PRIMARY' },
} as const;

export type ToastType = keyof typeof looks;

export const ToastIcon = ({ type }: { type?: ToastType }) => {
  const { color } = useTheme();
  const look = type && looks[type];
  return (
    <View style={[styles.box, { backgroundColor: color[look?.fill ?? 'COLOR_YELLOW_LIGHT'] }]}>
      {look && <look.Icon width={20} height={20} stroke={color[look.stroke]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    width: 38,
    height: 38,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
