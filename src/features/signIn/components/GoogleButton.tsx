/*
 * Draws the Google sign-in button and runs the choice of an account behind a press. The chosen
 * account goes to the caller's onPress, which does the sign-in itself; an error in the choosing is
 * told here by a toast. Where Google sign-in is not available for the configured clients, nothing
 * is drawn.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { GOOGLE_CLIENTS } from '@/data/requests/addresses';
import { hasGoogleSignIn, runGoogleSignIn } from '@/platform/googleSignIn';
import type { GoogleRecord } from '@/platform/googleSignIn.types';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import { Indicator } from '@/ui/loading/Indicator';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toast/toast';

import { GoogleLogo } from './GoogleLogo';

type Props = {
  title: string;
  /** Takes the account that was chosen. */
  onPress: (account: GoogleRecord) => unknown;
  /**
   * Belongs to the caller's request, not to the choosing. While it is true a spinner replaces the
   * logo and the title, and the title stays as the accessibility label.
   */
  loading: boolean;
};

export const GoogleButton = ({ title, onPress, loading }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const toast = useToast();

  // An outcome that is neither success nor error ends without a message. The caller's onPress is
  // awaited, so the promise given to useSinglePress also covers the sign-in that follows.
  const chooseAccount = async () => {
    const outcome = await runGoogleSignIn(GOOGLE_CLIENTS);
    if (outcome.type === 'success') await onPress(outcome.user);
    if (outcome.type === 'error') {
      const isOutdated = outcome.reason === 'playServices';
      toast({ type: 'fail', message: isOutdated ? value.google_play_services_error : value.google_login_error });
    }
  };
  const press = useSinglePress(chooseAccount, loading);
  // Stands below the hooks, because React needs the same hooks in the same order on each render.
  if (!hasGoogleSignIn(GOOGLE_CLIENTS)) return null;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-busy={loading}
      onPress={() => void press()}
      style={({ pressed }) => [
        styles.button,
        {
          backgroundColor: color.COLOR_SURFACE_100,
          borderColor: color.COLOR_BORDER_200,
          opacity: pressed && !loading ? 0.7 : 1,
        },
      ]}
    >
      {loading ? (
        <Indicator size={25} />
      ) : (
        <>
          <GoogleLogo size={25} />
          <Text size={15} style={{ color: color.COLOR_TEXT_400 }}>
            {title}
          </Text>
        </>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    width: '100%',
    height: 50,
    gap: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
});
