/*
 * Shows two watchlist headers, one with a filter and one without, above three rows that cover an
 * own default list, an own private list without pictures and a list of somebody else that can be
 * liked. The rows are variations of one constant record, and two local flags make the filter and
 * the like respond to presses. Nothing is loaded or saved.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { WatchListHeader } from '@/features/watchlist';
import { WatchListItem } from '@/features/watchlist/components/WatchListItem';
import type { WatchListsItemModel } from '@/features/watchlist/models';

const picture = (id: number) => `http://localhost:8090/cr-yrne/img/id/assets/${id}/64x64.png`;

/**
 * The base that rows copy and override by spreading, so overrides must come after the spread. The
 * second row, for example, turns it into id 2, private and with no images.
 */
const list: WatchListsItemModel = {
  id: 1,
  user_id: 1,
  name: 'ارزهای منتخب من',
  created_date: '2024-05-01 10:00:00',
  like_count: 1240,
  items_count: 12,
  images: [picture(1), picture(2), picture(5)],
  is_public: true,
  is_default: false,
  user_liked: false,
};

/**
 * A press handler for rows that lead nowhere on this page; it also serves as the back action
 * below.
 */
const press = () => {};
const navigation = { goBack: press };

/** The rows of whole watchlists and their header. */
export const Page = () => {
  // Only user_liked follows this flag. The like_count of the record stays at 1240 whichever way it
  // is toggled.
  const [liked, setLiked] = useState(false);
  const [filtered, setFiltered] = useState(true);
  return (
    <>
      <WatchListHeader
        navigation={navigation}
        title="واچ‌لیست‌های اشتراکی"
        activeFilter={filtered}
        pressFilter={() => setFiltered(true)}
        resetFilter={() => setFiltered(false)}
      />
      <WatchListHeader navigation={navigation} title="لایه یک" />
      <ScrollView contentContainerStyle={styles.rows}>
        <WatchListItem
          myWatchList
          item={{ ...list, is_default: true }}
          currentWatchlist={{ watchlist_id: '1' }}
          tintBleed={10}
          onPress={press}
        />
        <WatchListItem myWatchList item={{ ...list, id: 2, is_public: false, images: [] }} onPress={press} />
        <WatchListItem item={{ ...list, user_liked: liked }} onPress={press} onLikePress={() => setLiked(!liked)} />
      </ScrollView>
    </>
  );
};

const styles = StyleSheet.create({ rows: { paddingHorizontal: 20 } });
