import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import type { VotedRecord } from '../../reactions';
import { useReaction } from '../../useReaction';

const HALF_PULSE = { duration: 150 };

/** The heart of an article; a second press takes it back. */
export const HeartButton = ({ item }: { item: VotedRecord }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  const react = useReaction(item);
  const { likes } = item;
  const isGiven = item.reaction === 'like';
  const size = useSharedValue(1);
  const pulse = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }));

  const press = () => {
    size.set(withSequence(withTiming(1.5, HALF_PULSE), withTiming(1, HALF_PULSE)));
    react(isGiven ? null : 'like');
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`می‌پسندم، ${formatLocalNumber(likes, language)}`}
      {...selectedState(isGiven)}
      onPress={press}
      style={styles.target}
    >
      <Animated.View style={pulse}>
        <View style={[styles.heart, direction.row]}>
          <Icons.Like
            width={16}
            height={16}
            stroke={isGiven ? color.COLOR_RED_PRIMARY : color.COLOR_TEXT_300}
            fill={isGiven ? color.COLOR_RED_PRIMARY : 'none'}
          />
          <Text size={12} style={{ color: color.COLOR_TEXT_300 }}>
            {formatLocalNumber(likes, language)}
          </Text>
        </View>
      </Animated.View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  target: { minWidth: 44, height: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  heart: { alignItems: 'center', gap: 5 },
});
