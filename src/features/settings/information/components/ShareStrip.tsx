import { Pressable, StyleSheet, View } from 'react-native';

import { config } from '@/core/config';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { shareText } from '@/platform/share';
import { Icons } from '@/ui/icons/Icons';
import { heightPercentageToDP } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

const link = `${config.siteHost}/app/`;
const { hostname, host } = new URL(link);
/** The address of a developer's machine means nothing to a friend. */
const siteName = hostname === 'localhost' ? 'qevlora.app' : host;

/** The link to the app, ready to be sent to friends. */
export const ShareStrip = () => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={value.share}
      onPress={() => void shareText(link)}
      style={({ pressed }) => [
        styles.strip,
        { backgroundColor: color.COLOR_SURFACE_200, borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.7 : 1 },
      ]}
    >
      <Icons.InviteBtn width={20} height={20} stroke={color.COLOR_TEXT_400} opacity={0.5} />
      <Text numberOfLines={1} style={{ flex: 1, color: color.COLOR_TEXT_300 }}>
        {siteName}
      </Text>
      <View style={[styles.chip, { backgroundColor: color.COLOR_PRIMARY }]}>
        <Text size={13} style={{ color: color.COLOR_ON_PRIMARY }}>
          {value.share}
        </Text>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    bottom: heightPercentageToDP(3),
    alignSelf: 'center',
    width: '80%',
    minHeight: Math.max(48, heightPercentageToDP(5)),
    flexDirection: 'row',
    gap: 10,
    alignItems: 'center',
    paddingLeft: 14,
    paddingRight: 6,
    borderWidth: 1,
    borderRadius: 12,
  },
  chip: { height: 36, paddingHorizontal: 14, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
