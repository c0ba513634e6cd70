import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { biometrics } from '@/platform/biometrics';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants, widthPercentageToDP } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

type KeyProps = { label: string; dimmed?: boolean; onPress: () => void; children: ReactNode };

const Key = ({ label, dimmed, onPress, children }: KeyProps) => {
  const { color } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.key,
        { backgroundColor: pressed ? color.COLOR_OPACITY : color.SECOND_BACKGROUND_COLOR },
        dimmed && styles.dimmed,
      ]}
    >
      {children}
    </Pressable>
  );
};

type Props = {
  onPressNumber: (digit: string) => void;
  onPressDelete: () => void;
  onPressReset: () => void;
  /** Where the phone has a sensor, the last key asks for face or finger; else it clears what has been typed. */
  onPressSensor?: () => void;
  /** What has been typed so far. */
  code: string;
};

/** The keypad for a PIN. */
export const Keyboard = ({ onPressNumber, onPressDelete, onPressReset, onPressSensor, code }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const [hasSensor, setHasSensor] = useState(false);

  useEffect(() => {
    biometrics.findSensor().then(
      (sensor) => setHasSensor(!!sensor),
      () => {},
    );
  }, []);

  const digit = (text: string) => (
    <Key key={text} label={text} onPress={() => onPressNumber(text)}>
      <Text size={22} weight="bold" farsiNum={language === 'fa'} style={{ color: color.COLOR_TEXT_400 }}>
        {text}
      </Text>
    </Key>
  );
  const sign = (text: string) => (
    <Text size={35} style={{ color: color.COLOR_TEXT_400, lineHeight: 44 }}>
      {text}
    </Text>
  );

  return (
    <View style={styles.pad}>
      {'123456789'.split('').map(digit)}
      <Key label={value.delete} dimmed={!code} onPress={onPressDelete}>
        {sign('<')}
      </Key>
      {digit('0')}
      {onPressSensor && hasSensor ? (
        <Key label={value.biometric_title} onPress={onPressSensor}>
          <Icons.Finger width={26} height={26} stroke={color.COLOR_TEXT_400} />
        </Key>
      ) : (
        <Key label={value.clear} dimmed={!code} onPress={onPressReset}>
          {sign('x')}
        </Key>
      )}
    </View>
  );
};

const gap = widthPercentageToDP(3);
const diameter = LayoutConstants.WIDTH / 5.5;

const styles = StyleSheet.create({
  pad: {
    width: LayoutConstants.WIDTH,
    padding: gap,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
  },
  key: {
    width: diameter,
    height: diameter,
    margin: gap,
    borderRadius: diameter / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dimmed: { opacity: 0.5 },
});
