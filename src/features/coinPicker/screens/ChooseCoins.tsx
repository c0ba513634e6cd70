/*
 * Draws the screen on which assets are searched, browsed by tab and picked. The tab and the typed
 * text go into useChooseRows, whose rows fill the list while its query and count drive the paging.
 * Presses go to usePick, which reads the same route params and either toggles ids or acts on the
 * asset at once. With multiSelected the ids gather in picked until the bar at the bottom sends
 * them off.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { SegmentedTabs } from '@/ui/controls/SegmentedTabs';
import { Header } from '@/ui/headers/Header';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { useDelayedSearch } from '@/ui/inputs/useDelayedSearch';
import { Container } from '@/ui/layout/Container';
import { LongList, type LongListRef } from '@/ui/layout/LongList';
import type { Routes } from '@/ui/navigation/routes';
import { usePagedList } from '@/ui/states/usePagedList';

import { AddCoinsBar } from '../components/AddCoinsBar';
import { CHOOSE_ITEM_HEIGHT } from '../components/chooseCard';
import { ChooseRowSkeleton } from '../components/ChooseRowSkeleton';
import { ChooseRowView } from '../components/ChooseRowView';
import { CHOOSE_ASSET_KINDS, type ChooseTab } from '../models';
import { useChooseRows } from '../useChooseRows';
import { usePick } from '../usePick';

/**
 * 'all' is a tab but no asset kind, so it is put in front of the kinds by hand. The tab bar keeps
 * this order.
 */
const tabs: ChooseTab[] = ['all', ...CHOOSE_ASSET_KINDS];

/** The one page on which coins, gold and currencies are picked. */
export const ChooseCoins = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'ChooseCoins'>>();
  const { color } = useTheme();
  const { language, value } = useTranlator();
  // Only a literal true hides gold and currencies; a missing param leaves them in.
  const hideFiat = params.hideFiat === true;
  // With hideFiat no tab bar is drawn and the gold and currency lists are not asked for, so the
  // screen has to start on 'crypto'.
  const [tab, setTab] = useState<ChooseTab>(hideFiat ? 'crypto' : 'all');
  // Both values have to be non-blank for a search, so an emptied field ends it whatever typed
  // still holds.
  const { text, search: typed, onChangeText } = useDelayedSearch();
  // blanks search for nothing
  const search = text.trim() && typed.trim();
  // loaded counts the assets of the one active list, not the rows, and is 0 in the overview.
  const { rows, query, loaded, refresh, retry } = useChooseRows(tab, search, hideFiat);
  // Spread into the list below. The error text takes the title of the current tab in place of the
  // first {list}.
  const paging = usePagedList({
    query,
    length: loaded,
    placeholder: <ChooseRowSkeleton isMirrored={language === 'fa' && tab !== 'crypto'} />,
    placeholderHeight: CHOOSE_ITEM_HEIGHT,
    errorText: value.choose_list_error.replace('{list}', value[`choose_tab_${tab}`]),
    refresh,
  });
  const { picked, pick, addPicked, pending } = usePick();
  const list = useRef<LongListRef>(null);
  // Ids are compared as strings on both sides, so 7 and '7' are the same coin. Without
  // params.coins the set is empty and no row is disabled through it.
  const present = new Set(params.coins?.map(({ id }) => String(id)));
  const isOverview = tab === 'all' && !search;

  // The tab bar and the rows both switch tabs through this. The list stays mounted across tabs, so
  // without the jump to 0 the new tab could open at the former one's offset.
  const selectTab = (next: ChooseTab) => {
    setTab(next);
    void list.current?.scrollToOffset({ offset: 0, animated: false });
  };

  // picked goes in as extraData because a pick changes nothing in data, and recycled rows could
  // otherwise keep an old mark. The bottom padding of 90 leaves room for the bar that
  // multiSelected adds.
  return (
    <Container>
      <Header navigation={navigation} title={value.choose_asset_title} />
      {!hideFiat && (
        <View style={styles.tabs}>
          <SegmentedTabs
            tabs={tabs.map((key) => ({ key, title: value[`choose_tab_${key}`] }))}
            selected={tab}
            onSelect={selectTab}
            inset={20}
            quietColor={color.COLOR_TEXT_300}
          />
        </View>
      )}
      <View style={hideFiat ? styles.searchAlone : styles.search}>
        <SearchInput
          value={text}
          placeholderText={value[`choose_search_${tab}`]}
          onChangeText={onChangeText}
          OnClear={() => {}}
        />
      </View>
      <LongList
        ref={list}
        data={rows}
        keyExtractor={(row) => row.key}
        getItemType={(row) => row.type}
        extraData={picked}
        renderItem={({ item }) => (
          <ChooseRowView
            row={item}
            onPress={pick}
            onSelectTab={selectTab}
            onRetry={retry}
            isSelected={(asset) => picked.includes(asset.id)}
            isDisabled={(asset) => asset.deprecated || present.has(String(asset.id))}
          />
        )}
        {...paging}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        maintainVisibleContentPosition={false}
        contentContainerStyle={{ paddingTop: isOverview ? 0 : 16, paddingBottom: params.multiSelected ? 90 : 24 }}
      />
      {params.multiSelected && <AddCoinsBar pending={pending} onPress={addPicked} />}
    </Container>
  );
};

const styles = StyleSheet.create({
  tabs: { marginTop: 16 },
  search: { marginTop: 12 },
  searchAlone: { marginTop: 16 },
});
