import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { heightPercentageToDP } from '@/ui/layout/constants';

const SIZE = heightPercentageToDP(12.5);

/** The circle at the top of a form, which shows what the form is about. */
export const FormPicture = ({ icon }: { icon: 'Email' | 'Mobile' | 'Password' }) => {
  const { color } = useTheme();
  const Icon = Icons[icon];
  return (
    <View style={[styles.circle, { backgroundColor: color.COLOR_LIGHT }]}>
      <Icon width={SIZE * 0.4} height={SIZE * 0.4} stroke={color.COLOR_PRIMARY} />
    </View>
  );
};

const styles = StyleSheet.create({
  circle: {
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    marginVertical: 28,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
