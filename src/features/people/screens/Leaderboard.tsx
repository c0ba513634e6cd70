import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { useStatusBar } from '@/core/screen/statusBar';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { SegmentBtn } from '@/ui/controls/SegmentBtn';
import { HeaderBase } from '@/ui/headers/HeaderBase';
import { HeaderButton } from '@/ui/headers/HeaderButton';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import { LongList, type LongListRef } from '@/ui/layout/LongList';
import { useSurfaceStatusBar } from '@/ui/navigation/useSurfaceStatusBar';
import { TextModeSheet } from '@/ui/sheets/TextModeSheet';
import { usePagedList } from '@/ui/states/usePagedList';
import { Text } from '@/ui/text/Text';

import type { Period } from '../leaderboard/api';
import { LeaderboardItem, LeaderboardItemSkeleton } from '../leaderboard/components/LeaderboardItem';
import { TopLeaderboard } from '../leaderboard/components/TopLeaderboard';
import { useLeaderboardQuery } from '../leaderboard/queries';
import { leaderboardTexts as texts } from '../leaderboard/texts';
import { useOpenProfile } from '../leaderboard/useOpenProfile';

const periods: { label: string; period: Period }[] = [
  { label: 'سالانه', period: 'yearly' },
  { label: 'ماهانه', period: 'monthly' },
  { label: 'هفتگی', period: 'weekly' },
];
const WEEK = 2;

const Header = ({ onGuide }: { onGuide: () => void }) => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value } = useTranlator();
  const ink = color.COLOR_ON_PRIMARY;
  return (
    <HeaderBase backgroundColor={color.COLOR_PRIMARY} showBorder={false}>
      <HeaderButton accessibilityLabel={value.go_back} onPress={() => navigation.goBack()} style={styles.button}>
        <Icons.Down width={22} height={22} stroke={ink} style={{ transform: [{ rotate: '90deg' }] }} />
      </HeaderButton>
      <Text accessibilityRole="header" weight="700" style={[styles.title, { color: ink }]}>
        {texts.title}
      </Text>
      <HeaderButton accessibilityLabel={texts.guide} onPress={onGuide} style={styles.button}>
        <Icons.Guide width={LayoutConstants.tabbarIcon} height={LayoutConstants.tabbarIcon} stroke={ink} />
      </HeaderButton>
    </HeaderBase>
  );
};

/** Who writes the best analyses: three on the podium, the others below. */
export const Leaderboard = () => {
  const { color, theme } = useTheme();
  const { value } = useTranlator();
  const { setStatusBar } = useStatusBar();
  const currentIndex = useSharedValue(WEEK);
  const [{ period }, setPeriod] = useState(periods[WEEK]!);
  const [showsGuide, setShowsGuide] = useState(false);
  const openProfile = useOpenProfile();
  const list = useRef<LongListRef>(null);
  const query = useLeaderboardQuery(period);
  const users = query.data ?? [];
  const paging = usePagedList({
    query,
    length: users.length,
    placeholder: <LeaderboardItemSkeleton />,
    placeholderHeight: LayoutConstants.COIN_ITEM_HEIGHT,
    errorText: value.server_error,
  });
  const backgroundColor = color.COLOR_PRIMARY;

  useSurfaceStatusBar();
  useFocusEffect(
    useCallback(
      () => setStatusBar({ backgroundColor, barStyle: theme === 'dark' ? 'dark-content' : 'light-content' }),
      [setStatusBar, backgroundColor, theme],
    ),
  );

  const choose = (index: number) => {
    setPeriod((former) => periods[index] ?? former);
    void list.current?.scrollToOffset({ offset: 0, animated: false });
  };
  const renderPlace = (rank: 1 | 2 | 3) => {
    const user = users[rank - 1];
    return <TopLeaderboard rank={rank} item={user} onPress={openProfile(user)} />;
  };

  return (
    <Container>
      <Header onGuide={() => setShowsGuide(true)} />
      <View style={[styles.top, { backgroundColor }]}>
        <SegmentBtn
          noMargin
          buttons={periods.map(({ label }, id) => ({ id, label }))}
          width={224}
          height={34}
          currentIndex={currentIndex}
          onChange={choose}
          backgroundColor={colorToHexWithOpacity(color.COLOR_ON_PRIMARY, 0.08)}
          activeBackgroundColor={color.COLOR_ON_PRIMARY}
          activeTintColor={color.COLOR_PRIMARY}
          inactiveTintColor={color.COLOR_ON_PRIMARY}
        />
        <View style={styles.podium}>
          {renderPlace(2)}
          {renderPlace(1)}
          {renderPlace(3)}
        </View>
      </View>
      <LongList
        {...paging}
        ref={list}
        data={users.slice(3)}
        ListEmptyComponent={users.length ? null : paging.ListEmptyComponent}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <LeaderboardItem item={item} onPress={openProfile(item)} />}
        contentContainerStyle={{ paddingInline: 20 }}
      />
      <TextModeSheet
        isVisible={showsGuide}
        title={texts.guideTitle}
        description={texts.guideText}
        cancelTitle={value.close}
        onCancel={() => setShowsGuide(false)}
      />
    </Container>
  );
};

const styles = StyleSheet.create({
  button: { width: LayoutConstants.HeaderHeight, height: LayoutConstants.HeaderHeight, alignItems: 'center' },
  title: { flex: 1, textAlign: 'center' },
  top: { alignItems: 'center', gap: 20, paddingTop: 12 },
  podium: { width: '100%', height: 196, flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingBottom: 8 },
});
