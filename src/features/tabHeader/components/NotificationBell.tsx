/*
 * Joins the unread query, the sign-in state and the language into one button with a badge. The
 * count text drives both the badge and what a screen reader hears, so the two appear and vanish
 * together. A press leads to the notifications, or to the login when nobody is signed in.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { standOut } from '@/core/utils/colors';
import { useIsSignedIn } from '@/data/session/owner';
import { useUnreadNotifications } from '@/features/notifications';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import { formatUnreadCount } from '../formatUnreadCount';
import { BarButton } from './BarButton';

/** Opens the notifications and counts the unread ones, for as long as its tab is in view. */
export const NotificationBell = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const isSignedIn = useIsSignedIn();
  const isFocused = useIsFocused();
  // The query is told whether the screen has focus; its data is unknown in shape here and is left
  // to `formatUnreadCount` to check.
  const { data: unread } = useUnreadNotifications(isFocused);
  // Either `false` when signed out, an empty text when nothing is unread, or the text to show: 120
  // becomes 99+ in the digits of the language. The first two are falsy and hide the badge, and
  // `!!count` below keeps an empty string from being rendered outside a `Text`.
  const count = isSignedIn && formatUnreadCount(unread, language);

  return (
    <BarButton
      accessibilityLabel={value.notifications_copy.title}
      aria-valuetext={count ? `${count} ${value.notifications_copy.unread}` : undefined}
      onPress={() => navigation.navigate(isSignedIn ? 'Notification' : 'Login')}
    >
      <Icons.Bell width={24} height={24} stroke={color.COLOR_TEXT_200} />
      {!!count && (
        <View
          testID="notification-bell-badge"
          style={[styles.badge, { borderColor: color.COLOR_SURFACE_100, backgroundColor: color.COLOR_RED_PRIMARY }]}
        >
          <Text
            size={9}
            weight={700}
            fontScale={false}
            numberOfLines={1}
            style={[styles.count, { color: standOut(color.COLOR_TEXT_ON, color.COLOR_RED_PRIMARY, 4.5) }]}
          >
            {count}
          </Text>
        </View>
      )}
    </BarButton>
  );
};

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 4,
    right: 4,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 3,
    borderWidth: 1.5,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  // the digits stand high in their line
  count: { top: 1.5, lineHeight: 13, textAlign: 'center' },
});
