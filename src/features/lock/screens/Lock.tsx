import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useIsSignedIn } from '@/data/session/owner';
import { DangerZone } from '@/features/profile';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Container } from '@/ui/layout/Container';

import { RadioSelector } from '../components/RadioSelector';
import { UnlockModal } from '../components/UnlockModal';
import { useLockSettings } from '../useLockSettings';
import { useSettingsGuard } from '../useSettingsGuard';

/** The security settings. Whoever has set a PIN types it before changing anything. */
export const Lock = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value } = useTranlator();
  const isSignedIn = useIsSignedIn();
  const lock = useLockSettings();
  const guard = useSettingsGuard();

  const togglePincode = () => {
    if (lock.hasPincode) lock.removePincode();
    else navigation.navigate('Pincode', { pincodeType: 'SET', onGoBack: lock.refresh });
  };

  const open = () => {
    guard.open();
    // the lock may have been removed there
    lock.refresh();
  };

  if (guard.isGuarded) return guard.isAsking && <UnlockModal onUnlock={open} />;
  return (
    <Container>
      <HeaderBack navigation={navigation} title={value.security_settings} />
      <View style={styles.content}>
        <SwitchRow title={value.pincode} active={lock.hasPincode} onPress={togglePincode} />
        {lock.sensor && (
          <SwitchRow
            title={lock.sensor === 'face' ? value.face_id : value.finger}
            active={lock.usesBiometrics}
            disable={!lock.hasPincode}
            onPress={() => void lock.toggleBiometrics()}
          />
        )}
        <RadioSelector active={lock.hasPincode} scope={lock.scope} onChoose={lock.setScope} />
        {isSignedIn && (
          <>
            <View style={[styles.line, { backgroundColor: color.COLOR_BORDER_100 }]} />
            <DangerZone onDeleted={lock.refresh} />
          </>
        )}
      </View>
    </Container>
  );
};

const styles = StyleSheet.create({
  content: { padding: 20 },
  line: { height: 1, marginTop: 5, marginBottom: 20 },
});
