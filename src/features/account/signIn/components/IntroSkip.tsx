/*
 * Draws a button that marks the intro as hidden in storage and then opens the bottom tabs. The
 * label depends on whether the profile data holds a user id above 0; what a press does is the same
 * in both cases.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { useTheme } from '@/core/theme/theme';
import { navigateToBottomTab } from '@/ui/navigation/navigation';
import { Text } from '@/ui/text/Text';

import { useProfileData } from '../../profile/queries';

/** Ends the first run without an account. */
export const IntroSkip = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value } = useTranlator();
  const isSignedIn = useProfileData().user_id > 0;

  const skip = () => {
    // Set before the navigation, so the flag is already handed to storage when the tabs open. The
    // value is the text 'true', not a boolean.
    storage.set(StorageKeys.ASYNC_HIDDEN_INTRO, 'true');
    navigateToBottomTab(navigation);
  };

  return (
    <Pressable
      accessibilityRole="button"
      onPress={skip}
      style={({ pressed }) => ({
        height: 48,
        marginHorizontal: 20,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 12,
        backgroundColor: color.COLOR_SURFACE_200,
        opacity: pressed ? 0.75 : 1,
      })}
    >
      <Text numberOfLines={1} style={{ color: color.COLOR_TEXT_300 }}>
        {isSignedIn ? value.skip : value.account_later}
      </Text>
    </Pressable>
  );
};
