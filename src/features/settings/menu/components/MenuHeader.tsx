/*
 * The card at the top of the menu, in one version for signed-in users and one for guests. Both
 * share their frame through useCardStyle and leave through openPage, which closes the drawer
 * before navigating. ProfileCard copes with incomplete profiles: missing texts are left out, and
 * without a username it can't be pressed.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { type ProfileModel, toLocalPhone } from '@/features/profile';
import { device } from '@/platform/device';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Text } from '@/ui/text/Text';

import { useMenuNavigation } from '../useMenuNavigation';

/**
 * A hook and not a constant, since the colours and the direction can change while the menu is
 * mounted. The direction comes last to override the row of the fixed style.
 */
const useCardStyle = (): StyleProp<ViewStyle> => {
  const { color } = useTheme();
  const direction = useDirection();
  return [styles.card, { backgroundColor: color.COLOR_SURFACE_100 }, direction.row];
};

/** The signed-in user; leads to their public profile. */
export const ProfileCard = ({ profile }: { profile: ProfileModel }) => {
  const { color } = useTheme();
  const { openPage } = useMenuNavigation();
  const { align } = useDirection();
  // Either may be missing. The name is only shown, while the username decides whether there is a
  // page to open.
  const { display_name: name, user_login: username } = profile;
  // With || an empty email counts as missing too, so the phone number takes its place. If neither
  // gives a text, the second line is not drawn.
  const address = profile.user_email || toLocalPhone(profile.phone_no);
  // The public profile is looked up by username, so without one the card is disabled and loses its
  // chevron, but still shows name, address and picture.
  const leadsOn = !!username;
  // Taken out here because hooks can't be called within the style function below, which runs anew
  // for the pressed state.
  const cardStyle = useCardStyle();

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name || address}
      disabled={!leadsOn}
      onPress={() => openPage('PublicProfile', { username })}
      style={({ pressed }) => [cardStyle, pressed && styles.pressed]}
    >
      <RemoteImage
        source={profile.avatar}
        style={styles.avatar}
        fallbackComponent={<Icons.ProfileMenu width={35} height={35} stroke={color.COLOR_TEXT_200} />}
      />
      <View style={styles.texts}>
        {name ? (
          <Text size={14} weight="500" numberOfLines={1} style={[align, { color: color.COLOR_TEXT_400 }]}>
            {name}
          </Text>
        ) : null}
        {address ? (
          <Text size={11} numberOfLines={1} style={[align, { color: color.COLOR_TEXT_200 }]}>
            {address}
          </Text>
        ) : null}
      </View>
      {leadsOn && <ForwardChevron color={color.COLOR_TEXT_200} />}
    </Pressable>
  );
};

/** For guests. */
export const SignInButton = () => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { openPage } = useMenuNavigation();
  const { align } = useDirection();
  // The whole card is the button; the pill with the login text is only drawn and has no press
  // handler of its own.
  const cardStyle = useCardStyle();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={value.login}
      onPress={() => openPage('Login')}
      style={({ pressed }) => [cardStyle, pressed && styles.pressed]}
    >
      <Icons.ProfileMenu width={35} height={35} stroke={color.COLOR_TEXT_200} />
      <View style={styles.texts}>
        <Text size={10} style={[align, { color: color.COLOR_TEXT_200 }]}>
          Version
        </Text>
        <Text size={13} style={[align, { color: color.COLOR_TEXT_400 }]}>
          {device.appVersion()}
        </Text>
      </View>
      <View style={[styles.pill, { backgroundColor: color.COLOR_PRIMARY }]}>
        <Text size={12} weight="500" numberOfLines={1} style={{ color: color.COLOR_ON_PRIMARY }}>
          {value.login}
        </Text>
      </View>
    </Pressable>
  );
};

/**
 * The avatar's radius is half its side, 35 / 2 = 17.5, which makes it a circle. The texts take the
 * free width, so the chevron or the pill keeps to the far end.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 64, padding: 12, borderRadius: 14 },
  pressed: { opacity: 0.6 },
  avatar: { width: 35, height: 35, borderRadius: 17.5 },
  texts: { flex: 1, gap: 2 },
  pill: { borderRadius: 16, paddingHorizontal: 12, paddingVertical: 6 },
});
