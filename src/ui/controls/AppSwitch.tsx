import { useState } from 'react';
import { type SwitchProps, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Switch } from '@/platform/Switch';

type Props = Omit<SwitchProps, 'onChange'> & { value: boolean };

/**
 * The on/off switch. It shows a flip at once and settles on the caller's `value` when that changes, or when the switch
 * is enabled again after saving.
 */
export const AppSwitch = ({ value, disabled = false, onValueChange, style, ...props }: Props) => {
  const { color, theme } = useTheme();
  const [flipped, setFlipped] = useState<boolean>();
  const [seen, setSeen] = useState({ value, disabled });
  if (seen.value !== value || seen.disabled !== disabled) {
    setSeen({ value, disabled });
    if (seen.value !== value || !disabled) setFlipped(undefined);
  }
  const isOn = flipped ?? value;
  const track = { false: color.COLOR_TEXT_100, true: `${color.COLOR_PRIMARY}80` };
  const offThumb = theme === 'dark' ? color.COLOR_TEXT_200 : color.COLOR_TEXT_ON;
  return (
    <View style={[{ minHeight: 48, justifyContent: 'center' }, style]}>
      <Switch
        {...props}
        value={isOn}
        disabled={disabled}
        onValueChange={(next) => {
          if (!onValueChange) return;
          setFlipped(next);
          void onValueChange(next);
        }}
        trackColor={track}
        ios_backgroundColor={color.COLOR_TEXT_100}
        thumbColor={isOn ? color.COLOR_PRIMARY : offThumb}
      />
    </View>
  );
};
