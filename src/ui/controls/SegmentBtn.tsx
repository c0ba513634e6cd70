import { useState } from 'react';
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';

import type { Icon } from '../icons/icon';
import { Icons } from '../icons/Icons';
import { useToast } from '../toast/toast';
import { SegmentLabel } from './SegmentLabel';
import { SegmentLock } from './SegmentLock';

export type SegmentItem = {
  id: number;
  /** Unique within the control. */
  label: string;
  tintColor?: ColorValue;
  /** Drawn in place of the label with `showSvg`. */
  svgIcon?: Icon;
  disabled?: boolean;
};

type Props = {
  buttons: SegmentItem[];
  width: number;
  height: number;
  /** The chosen slot: the caller sets its first value and may move it later. */
  currentIndex: SharedValue<number>;
  /** Called with another choice than before. */
  onChange?: (index: number) => void;
  activeTintColor?: ColorValue;
  inactiveTintColor?: ColorValue;
  activeBackgroundColor?: ColorValue;
  backgroundColor?: ColorValue;
  /** A press only says that the choice is not available. */
  disable?: boolean;
  /** There is nothing to choose for now. */
  off?: boolean;
  /** "edit" locks the control. */
  type?: string;
  noMargin?: boolean;
  showSvg?: boolean;
};

/** The segmented control: an indicator slides under the chosen slot. */
export const SegmentBtn = ({ buttons, width, height, currentIndex, onChange, ...props }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const toast = useToast();
  const [selected, setSelected] = useState(() => currentIndex.get());
  const slotWidth = width / buttons.length;
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(currentIndex.get() * slotWidth, { duration: 200 }) }],
  }));

  // the caller may move the choice as well
  useAnimatedReaction(
    () => currentIndex.get(),
    (index) => scheduleOnRN(setSelected, index),
  );

  const choose = (index: number) => {
    if (props.disable) {
      toast({ message: language === 'fa' ? 'در دسترس نیست' : 'Not available', type: 'warning' });
      return;
    }
    if (index === currentIndex.get()) return;
    currentIndex.set(index);
    onChange?.(index);
  };

  return (
    <View
      style={[
        styles.track,
        !props.noMargin && styles.margins,
        { width, height, backgroundColor: props.backgroundColor ?? color.COLOR_SURFACE_200 },
      ]}
    >
      <Animated.View
        style={[
          styles.indicator,
          { width: slotWidth - 4, backgroundColor: props.activeBackgroundColor ?? color.COLOR_SURFACE_100 },
          slide,
        ]}
      />
      {buttons.map(({ label, tintColor, svgIcon: SlotIcon, disabled = false }, index) => (
        <Pressable
          key={label}
          accessibilityRole="button"
          accessibilityLabel={label}
          {...selectedState(selected === index)}
          disabled={disabled || props.off || props.type === 'edit'}
          onPress={() => choose(index)}
          hitSlop={{ top: Math.max(0, (44 - height) / 2), bottom: Math.max(0, (44 - height) / 2) }}
          style={[styles.slot, { width: slotWidth, height }]}
        >
          <View style={disabled && styles.dimmed}>
            {props.showSvg && SlotIcon ? (
              <SlotIcon width={20} height={20} stroke={selected === index ? tintColor : color.COLOR_TEXT_300} />
            ) : (
              <SegmentLabel
                label={label}
                index={index}
                currentIndex={currentIndex}
                activeColor={props.activeTintColor ?? tintColor ?? color.COLOR_PRIMARY}
                inactiveColor={props.inactiveTintColor ?? color.COLOR_TEXT_300}
              />
            )}
          </View>
          {disabled && (
            <View style={styles.badge}>
              <Icons.Lock width={10} height={12} stroke={color.COLOR_TEXT_300} />
            </View>
          )}
        </Pressable>
      ))}
      {props.type === 'edit' && <SegmentLock />}
    </View>
  );
};

const styles = StyleSheet.create({
  track: { flexDirection: 'row', alignSelf: 'center', borderRadius: 8 },
  margins: { marginTop: 5, marginBottom: 15 },
  indicator: { position: 'absolute', top: 2, bottom: 2, left: 2, borderRadius: 8 },
  slot: { alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.45 },
  badge: { position: 'absolute', top: 4, right: 4, pointerEvents: 'none' },
});
