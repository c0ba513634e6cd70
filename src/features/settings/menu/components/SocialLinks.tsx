/*
 * A captioned row of round buttons for the social accounts. They are drawn from one list, and a
 * press goes through openLink, which closes the drawer before the address is opened.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import { links } from '../links';
import { useMenuNavigation } from '../useMenuNavigation';

/**
 * The name serves as React key and as the label screen readers speak, so it has to be unique and
 * is not translated. To add an account, an entry here and its address in links are enough.
 */
const accounts = [
  { name: 'Telegram', icon: Icons.Telegram, link: links.telegram },
  { name: 'Instagram', icon: Icons.Instagram, link: links.instagram },
  { name: 'X', icon: Icons.Twitter, link: links.twitter },
  { name: 'YouTube', icon: Icons.Youtube, link: links.youtube },
];

/**
 * Needs CloseDrawerContext above it, or the drawer would stay open behind the opened link.
 */
export const SocialLinks = () => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { openLink } = useMenuNavigation();
  return (
    <View style={styles.frame}>
      <Text size={12} numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
        {value.social}
      </Text>
      <View style={styles.row}>
        {accounts.map(({ name, icon: Icon, link }) => (
          <Pressable
            key={name}
            accessibilityRole="link"
            accessibilityLabel={name}
            onPress={() => openLink(link)}
            style={({ pressed }) => [
              styles.button,
              { backgroundColor: color.COLOR_SURFACE_100, opacity: pressed ? 0.6 : 1 },
            ]}
          >
            <Icon width={20} height={20} fill={color.COLOR_TEXT_300} />
          </Pressable>
        ))}
      </View>
    </View>
  );
};

/**
 * The radius is half the side, 44 / 2 = 22, which makes a circle; the 20 point icon leaves the
 * rest as touch area.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', gap: 4, paddingTop: 8 },
  row: { flexDirection: 'row', gap: 12 },
  button: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
