import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { heightPercentageToDP } from '@/ui/layout/constants';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

import { useProfileData } from '../queries';

const SIZE = heightPercentageToDP(12.5);

type Props = {
  /** How much of a new picture has been sent, while one is on its way. */
  progress?: number;
  onPress: () => void;
};

/** The user's picture. A press changes it. */
export const ProfilePicture = ({ progress, onPress }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const { avatar } = useProfileData();
  const isBusy = progress !== undefined;
  const percent = `${Math.round((progress ?? 0) * 100)}%`;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={value.choose_picture}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
    >
      <RemoteImage
        // the record begins with the smallest
        source={[avatar.s256, avatar.s128, avatar]}
        style={[styles.circle, { backgroundColor: color.COLOR_BACKGROUND_IMAGE }]}
        fallbackComponent={<Icons.User width={SIZE / 2} height={SIZE / 2} stroke={color.COLOR_TEXT_200} />}
      />
      {isBusy ? (
        <View
          style={[
            StyleSheet.absoluteFill,
            styles.circle,
            styles.centred,
            { backgroundColor: colorToHexWithOpacity(color.COLOR_SHADOW, 0.55) },
          ]}
        >
          <LogoLoader size={28} color={color.COLOR_TEXT_ON} />
          {progress > 0 && (
            <Text size={12} style={{ color: color.COLOR_TEXT_ON }}>
              {writeDigits(percent, language)}
            </Text>
          )}
        </View>
      ) : (
        <View
          style={[
            styles.badge,
            styles.centred,
            { backgroundColor: color.COLOR_PRIMARY, borderColor: color.COLOR_SURFACE_100 },
          ]}
        >
          <Icons.Camera width={15} height={15} stroke={color.COLOR_ON_PRIMARY} />
        </View>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  centred: { alignItems: 'center', justifyContent: 'center', gap: 2 },
  badge: { position: 'absolute', right: 0, bottom: 0, width: 32, height: 32, borderRadius: 16, borderWidth: 3 },
});
