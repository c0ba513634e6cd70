import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AuthButton } from '@/ui/controls/AuthButton';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Icons } from '@/ui/icons/Icons';
import { widthPercentageToDP } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import { LongList } from '@/ui/layout/LongList';
import { useTabBarInset } from '@/ui/layout/useTabBarInset';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { usePagedList } from '@/ui/states/usePagedList';
import { Text } from '@/ui/text/Text';

import { AlarmItem } from '../components/AlarmItem';
import { AlarmListSkeleton } from '../components/AlarmListSkeleton';
import { ALARM_ROW_HEIGHT } from '../components/rowStyles';
import { useAlarmListQuery } from '../queries';
import { useSwitchAlarm } from '../useSwitchAlarm';

const NoAlarms = () => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const size = widthPercentageToDP(50);
  return (
    <View style={styles.empty}>
      <Icons.EmptyAlert width={size} height={size} />
      <Text size={15} style={[styles.emptyText, { color: color.COLOR_TEXT_300 }]}>
        {value.alarm_title}
      </Text>
    </View>
  );
};

/** The user's price alarms; in English also a tab. */
export const PriceAlarms = () => {
  const navigation = useNavigation<Navigation>();
  const requireSignIn = useRequireSignIn();
  const { params } = useRoute<RouteProp<Routes, 'PriceAlarms'>>();
  const { value } = useTranlator();
  const tabBarInset = useTabBarInset();
  const isFocused = useIsFocused();
  const switchAlarm = useSwitchAlarm();
  const query = useAlarmListQuery(isFocused);
  const { alarms, isSignedIn } = query;
  const list = usePagedList({
    query,
    length: alarms.length,
    placeholder: <AlarmListSkeleton />,
    placeholderHeight: ALARM_ROW_HEIGHT,
    errorText: value.server_error,
    whenEmpty: <NoAlarms />,
    isActive: isFocused,
  });

  const addAlarm = () => {
    if (requireSignIn()) navigation.navigate('ChooseCoins', { addStatus: 'AddAlarm' });
  };

  return (
    <Container>
      {params && <HeaderBack navigation={navigation} title={value.alarms} />}
      {isSignedIn ? (
        <LongList
          {...list}
          data={alarms}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <AlarmItem
              item={item}
              onPress={() => navigation.navigate('AddAlarms', { type: 'edit', item })}
              onSwitch={(isOn) => switchAlarm(item, isOn)}
            />
          )}
          contentContainerStyle={styles.list}
        />
      ) : (
        <NoAlarms />
      )}
      <View style={[styles.add, { marginBottom: tabBarInset }]}>
        <AuthButton title={value.add_alarm} icon={Icons.Add} onPress={addAlarm} />
      </View>
    </Container>
  );
};

const styles = StyleSheet.create({
  list: { paddingInline: 20 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, gap: 20 },
  emptyText: { textAlign: 'center', lineHeight: 26 },
  add: { paddingHorizontal: 20, paddingVertical: 12 },
});
