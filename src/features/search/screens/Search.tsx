import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useFilterQuery } from '@/data/remoteConfig';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { useDelayedSearch } from '@/ui/inputs/useDelayedSearch';
import { Container } from '@/ui/layout/Container';
import { useOpenLayer } from '@/ui/layout/openLayers';
import { useTabBarInset } from '@/ui/layout/useTabBarInset';
import { TopTabs } from '@/ui/navigation/TopTabs';
import { useSurfaceStatusBar } from '@/ui/navigation/useSurfaceStatusBar';
import { Empty } from '@/ui/states/Empty';

import type { CollectionName } from '../collections';
import { CustomTab } from '../components/CustomTab';
import { RecentCoins } from '../components/RecentCoins';
import { SearchList } from '../components/SearchList';
import { SearchPreviewBlock } from '../components/SearchPreviewBlock';
import { useMultiSearchQuery, useSearchCollections } from '../queries';
import { clearRecents, readRecents } from '../recents';

const titles = {
  asset: 'cointab1',
  news: 'news',
  article: 'articles',
  idea: 'analyses',
  exchange: 'exchanges',
  'gold-platforms': 'home_gold_platforms_title',
} as const;

/** Finds whatever the app has: a few results of each kind while somebody types, on request all of one kind. */
export const Search = () => {
  const isFocused = useIsFocused();
  const { value, language } = useTranlator();
  const inset = useTabBarInset();
  const { text, search, onChangeText } = useDelayedSearch();
  const [openedCollection, setOpenedCollection] = useState<CollectionName>();
  const [recents, setRecents] = useState(readRecents);
  const collections = useSearchCollections();
  // the servers may leave nothing to search
  const canSearch = collections.length > 0;
  const shownCollection = canSearch ? openedCollection : undefined;
  const configuration = useFilterQuery();
  const preview = useMultiSearchQuery(collections, search, !shownCollection);
  const hasFailed = canSearch && !preview.data && !preview.isFetching && !configuration.isFetching;

  // only while it is in view: elsewhere the back button is not the search's
  useOpenLayer({
    open: isFocused && shownCollection !== undefined,
    onBack: () => setOpenedCollection(undefined),
    onLock: () => {},
  });
  useSurfaceStatusBar();
  const ask = () => {
    // the servers may have changed the service's key, or what can be searched
    void configuration.refetch({ cancelRefetch: false });
    if (preview.isError) void preview.refetch();
  };
  const visit = useEffectEvent(ask);
  useEffect(() => {
    if (isFocused) visit();
  }, [isFocused]);

  useFocusEffect(useCallback(() => setRecents(readRecents()), []));

  const getTitle = (spec: (typeof collections)[number]) => spec.title ?? value[titles[spec.collection]];
  const clear = () => {
    clearRecents();
    setRecents([]);
  };

  const renderAll = (initialPage: CollectionName) => {
    const pages = collections.map((spec) => ({
      name: spec.collection,
      title: getTitle(spec),
      render: () => <SearchList spec={spec} query={search} />,
    }));
    // the first one stands where reading begins
    return (
      <TopTabs
        initialPage={initialPage}
        pages={language === 'fa' ? pages.toReversed() : pages}
        tabBar={(props) => <CustomTab {...props} />}
      />
    );
  };

  return (
    <Container>
      <SearchInput
        value={text}
        onChangeText={onChangeText}
        OnClear={() => {}}
        backBtn={shownCollection !== undefined}
        backPress={() => setOpenedCollection(undefined)}
        placeholderText={value.search_in_any_thing}
      />
      {shownCollection ? (
        <View style={styles.all}>{renderAll(shownCollection)}</View>
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingTop: 4, paddingBottom: inset + 16 }}
        >
          {recents.length > 0 && <RecentCoins coins={recents} onClear={clear} />}
          {hasFailed ? (
            <View style={styles.failure}>
              <Empty showIcon description={value.server_error} tryAgain={ask} />
            </View>
          ) : (
            collections.map((spec) => (
              <SearchPreviewBlock
                key={spec.collection}
                collection={spec.collection}
                title={getTitle(spec)}
                results={preview.data}
                onShowAll={() => setOpenedCollection(spec.collection)}
              />
            ))
          )}
        </ScrollView>
      )}
    </Container>
  );
};

const styles = StyleSheet.create({ all: { flex: 1 }, failure: { paddingTop: 40 } });
