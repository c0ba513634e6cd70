import { useRef } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Text } from '@/ui/text/Text';

const SIZE = 64;

/** A picture and the place in the window from which it grows. */
export type HeroImageData = { uri: string; origin: { x: number; y: number; size: number } };

type Props = { address?: string; name: string; onOpen: (data: HeroImageData) => void };

/** The round picture of a profile, which opens when it is pressed; the initial of one without a picture. */
export const Avatar = ({ address, name, onOpen }: Props) => {
  const { color } = useTheme();
  const frame = useRef<ViewInstance>(null);
  const open = () =>
    frame.current?.measureInWindow((x, y, width) => address && onOpen({ uri: address, origin: { x, y, size: width } }));

  return (
    <View style={[styles.ring, { borderColor: color.COLOR_PRIMARY }]}>
      {address ? (
        <Pressable accessibilityRole="imagebutton" accessibilityLabel={name} onPress={open}>
          <RemoteImage ref={frame} source={address} style={styles.picture} />
        </Pressable>
      ) : (
        <View style={[styles.picture, styles.centred, { backgroundColor: color.COLOR_PRIMARY_LIGHT }]}>
          <Text size={24} weight="bold" fontScale={false} style={{ color: color.COLOR_PRIMARY }}>
            {name === '—' ? '' : String.fromCodePoint(name.codePointAt(0) ?? 0x20)}
          </Text>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  ring: { padding: 2, borderWidth: 2, borderRadius: SIZE },
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
