import { useEffect } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { announce } from '@/platform/announce';

import { getStoryTexts } from '../texts';

type Props = {
  /** Says which story is open. */
  place: string;
  onStep: (by: 1 | -1) => void;
  onClose: () => void;
  style: StyleProp<ViewStyle>;
};

/** What screen readers have in place of taps and swipes, which they keep for themselves. */
export const StorySteps = ({ place, onStep, onClose, style }: Props) => {
  const { value, language } = useTranlator();
  const texts = getStoryTexts(language);
  useEffect(() => announce(place), [place]);

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={texts.next}
      aria-valuetext={place}
      aria-live="polite"
      accessibilityActions={[
        { name: 'back', label: texts.back },
        { name: 'close', label: value.close },
      ]}
      onAccessibilityAction={({ nativeEvent }) => (nativeEvent.actionName === 'back' ? onStep(-1) : onClose())}
      onPress={() => onStep(1)}
      style={style}
    />
  );
};
