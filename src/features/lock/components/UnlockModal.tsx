import { useEffect } from 'react';
import { StyleSheet, Keyboard as TextKeyboard, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { verifyPincode } from '@/core/storage/storage';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toast/toast';

import { appLock } from '../appLock';
import { useBiometricAttempt } from '../useBiometricAttempt';
import { usePinEntry } from '../usePinEntry';
import { Keyboard } from './Keyboard';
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
  const toast = useToast();
  useEffect(keepTextKeyboardClosed, []);

  const attemptBiometrics = useBiometricAttempt(() => onUnlock(true));
  const { code, add, removeLast, clear } = usePinEntry((entry) => {
    const isRight = verifyPincode(entry);
    if (isRight) onUnlock(true);
    else toast({ type: 'warning', message: value.wrong_pass });
    return isRight;
  });

  return (
    <View accessibilityViewIsModal style={[styles.cover, { backgroundColor: color.COLOR_SURFACE_100 }]}>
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
  );
};

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 50, paddingBottom: 70 },
  title: { marginTop: 20, marginBottom: 5, textAlign: 'center' },
});
