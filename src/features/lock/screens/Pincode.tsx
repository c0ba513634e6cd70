import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Container } from '@/ui/layout/Container';
import type { Routes } from '@/ui/navigation/routes';
import { LiveText } from '@/ui/text/LiveText';
import { useToast } from '@/ui/toast/toast';

import { appLock } from '../appLock';
import { Keyboard } from '../components/Keyboard';
import { PinDot } from '../components/PinDot';
import { getLockTexts } from '../texts';
import { usePinEntry } from '../usePinEntry';

/** Long enough to see the last dot fill. */
const CLOSE_DELAY = 200;

/** A new PIN is typed twice. */
export const Pincode = () => {
  const navigation = useNavigation();
  const { pincodeType, onGoBack } = useRoute<RouteProp<Routes, 'Pincode'>>().params;
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const toast = useToast();
  const [stage, setStage] = useState(pincodeType);
  const [firstEntry, setFirstEntry] = useState('');
  const [isSaved, setIsSaved] = useState(false);

  const { code, add, removeLast, clear } = usePinEntry((entry) => {
    if (stage === 'SET') {
      setFirstEntry(entry);
      setStage('CONFIRM');
      return false;
    }
    if (stage !== 'CONFIRM') return true;
    if (entry !== firstEntry) {
      toast({ type: 'warning', message: value.pincode_not_equal });
      return false;
    }
    if (!appLock.setPincode(entry)) toast({ type: 'warning', message: getLockTexts(language).notKept });
    onGoBack?.();
    setIsSaved(true);
    return true;
  });

  useEffect(() => {
    if (!isSaved) return undefined;
    const timer = setTimeout(() => navigation.goBack(), CLOSE_DELAY);
    return () => clearTimeout(timer);
  }, [isSaved, navigation]);

  return (
    <Container>
      <HeaderBack navigation={navigation} title={writeDigits(value.pincode, language)} />
      <View style={styles.content}>
        <LiveText size={16} style={[styles.title, { color: color.COLOR_TEXT_400 }]}>
          {stage === 'CONFIRM' ? value.re_enter_pincode : value.enter_pincode}
        </LiveText>
        <PinDot code={code} />
        <Keyboard code={code} onPressNumber={add} onPressDelete={removeLast} onPressReset={clear} />
      </View>
    </Container>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 30 },
  title: { marginTop: 20, textAlign: 'center' },
});
