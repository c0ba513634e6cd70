import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useIsSignedIn } from '@/data/session/owner';
import { Text } from '@/ui/text/Text';

import { introPages } from '../introPages';

type Props = {
  /** The page of the introduction that the buttons belong to. */
  index?: number;
  /** Goes on; without an action its button is left out. */
  firstIntroBtn?: () => void;
  /** Leaves the introduction. */
  secondIntoBtn?: () => void;
};

const getLabelKeys = (index: number, isSignedIn: boolean) => {
  const isLast = index === introPages.length - 1;
  if (isLast && !isSignedIn) return { first: 'create_account', second: 'account_later' } as const;
  return { first: introPages[index] && index > 0 ? 'go_next' : 'start', second: 'skip' } as const;
};

/** The two ways on from a first-run screen. */
export const Buttons = ({ index = 0, firstIntroBtn, secondIntoBtn }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const isSignedIn = useIsSignedIn();
  const keys = getLabelKeys(index, isSignedIn);
  const buttons = [
    { onPress: firstIntroBtn, label: value[keys.first], weight: 500, ground: 'COLOR_PRIMARY', ink: 'COLOR_ON_PRIMARY' },
    {
      onPress: secondIntoBtn,
      label: value[keys.second],
      weight: 400,
      ground: 'COLOR_SURFACE_200',
      ink: 'COLOR_TEXT_300',
    },
  ] as const;

  return (
    <View style={styles.column}>
      {buttons.map(
        ({ onPress, label, weight, ground, ink }) =>
          onPress && (
            <Pressable
              key={ground}
              accessibilityRole="button"
              onPress={onPress}
              style={({ pressed }) => [styles.button, { backgroundColor: color[ground], opacity: pressed ? 0.75 : 1 }]}
            >
              <Text weight={weight} numberOfLines={1} style={{ color: color[ink] }}>
                {label}
              </Text>
            </Pressable>
          ),
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { width: '100%', gap: 12, paddingHorizontal: 20, paddingBottom: 16 },
  button: { height: 48, paddingHorizontal: 16, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
