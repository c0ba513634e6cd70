import { useEffect } from 'react';
import { StyleSheet, Keyboard as TextKeyboard, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { appLock } from '../appLock';
import { useBiometricAttempt } from '../useBiometricAttempt';
import { usePinCheck } from '../usePinCheck';
import { Keyboard } from './Keyboard';
import { LockExit } from './LockExit';
import { PinDot } from './PinDot';

/** Whatever is typed now would go to a field below. */
const keepTextKeyboardClosed = () => {
  TextKeyboard.dismiss();
  const subscription = TextKeyboard.addListener('keyboardDidShow', () => TextKeyboard.dismiss());
  return () => subscription.remove();
};

/** Covers what it is laid over until the user is recognised; whoever shows it also hides what lies below. */
export const UnlockModal = ({ onUnlock }: { onUnlock: (isUnlocked: boolean) => void }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  useEffect(keepTextKeyboardClosed, []);

  const unlock = () => onUnlock(true);
  const attemptBiometrics = useBiometricAttempt(unlock);
  const { code, add, removeLast, clear, isVain, tryOnceMore } = usePinCheck(unlock);

  return (
    <View accessibilityViewIsModal style={[styles.cover, { backgroundColor: color.COLOR_SURFACE_100 }]}>
      {isVain ? (
        <LockExit onRetry={tryOnceMore} onRemoved={unlock} />
      ) : (
        <View style={styles.keypad}>
          <Text size={16} style={[styles.title, { color: color.COLOR_TEXT_400 }]}>
            {value.enter_pincode}
          </Text>
          <PinDot code={code} />
          <Keyboard
            code={code}
            onPressNumber={add}
            onPressDelete={removeLast}
            onPressReset={clear}
            onPressSensor={appLock.usesBiometrics() ? () => void attemptBiometrics() : undefined}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  cover: { flex: 1 },
  keypad: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 50, paddingBottom: 70 },
  title: { marginTop: 20, marginBottom: 5, textAlign: 'center' },
});
