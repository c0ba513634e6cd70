import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { logOutFunction } from '@/data/session/logout';
import { SheetActions } from '@/ui/sheets/SheetActions';
import { SheetText } from '@/ui/sheets/SheetText';
import { LiveText } from '@/ui/text/LiveText';

import { appLock } from '../appLock';
import { getLockTexts } from '../texts';

type Props = { onRetry: () => void; onRemoved: () => void };

/** In place of the keypad when the phone keeps the PIN back again and again: the way out takes the user's data along. */
export const LockExit = ({ onRetry, onRemoved }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  const { value, language } = useTranlator();
  const texts = getLockTexts(language);
  const [guardsAccount] = useState(appLock.guardsAccount);

  const leave = () => {
    // the phone gives the PIN out again: from now on it counts
    if (!appLock.isPincodeWithheld()) return onRetry();
    void logOutFunction();
    return onRemoved();
  };

  return (
    <View style={styles.page}>
      <View style={styles.texts}>
        <LiveText size={18} weight="500" style={{ color: color.COLOR_TEXT_400, lineHeight: 28, ...direction.text }}>
          {texts.stillWithheld}
        </LiveText>
        <SheetText>{guardsAccount ? texts.signOut : texts.removeLock}</SheetText>
      </View>
      <SheetActions
        leaveTitle={value.try_again}
        onLeave={onRetry}
        action={{ title: guardsAccount ? value.signout : texts.remove, onPress: leave, destructive: true }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  // the buttons stay clear of the keys: whoever types on presses neither
  page: { flex: 1, alignSelf: 'stretch', padding: 20 },
  texts: { flex: 1, justifyContent: 'center', gap: 12 },
});
