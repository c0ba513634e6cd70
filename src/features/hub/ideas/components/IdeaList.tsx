import { useIsFocused, useNavigation, useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { checkJwtIsExist } from '@/core/utils/account';
import { useRefreshStaleQuery } from '@/data/cache/useRefreshStaleQuery';
import type { CoinDetailModel } from '@/data/coins/coin';
import { useIsSignedIn } from '@/data/session/owner';
import { LongList, type LongListProps, type LongListRef } from '@/ui/layout/LongList';
import { useTabBarInset } from '@/ui/layout/useTabBarInset';
import { openLoginSoon } from '@/ui/navigation/openLoginSoon';
import type { Navigation } from '@/ui/navigation/routes';
import { BlogBannerSkeleton } from '@/ui/slider/BlogBannerSkeleton';
import { Slider } from '@/ui/slider/Slider';
import { Empty } from '@/ui/states/Empty';
import { usePagedList } from '@/ui/states/usePagedList';
import { Text } from '@/ui/text/Text';

import { AddButton } from '../../rows/components/AddButton';
import { IdeaListSkeleton } from '../../rows/components/CardSkeletons';
import { useOpenTopic } from '../../rows/useOpenRow';
import { type IdeaRow, isIdeaAd, type PinnedIdea } from '../models';
import { useIdeaTopicsQuery } from '../queries';
import { IdeaListItem } from './IdeaListItem';

type Props = {
  /** Lists only its analyses, on its own page; `id` 0 while it loads. */
  coin?: CoinDetailModel;
  onScroll?: LongListProps<IdeaRow>['onScroll'];
};

/** The users' analyses, newest first. */
export const IdeaList = ({ coin, onScroll }: Props) => {
  const { value } = useTranlator();
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const list = useRef<LongListRef>(null);
  useScrollToTop(list);
  const bottomInset = useTabBarInset();
  const tag = String(coin?.topic_tag ?? '');
  const hasNoTag = Boolean(coin?.id) && !tag;
  const enabled = !coin || Boolean(coin.id && tag);
  const query = useIdeaTopicsQuery({ tag, isLoggedIn: useIsSignedIn(), enabled });
  const { ideas, pinned, refresh } = query;
  useRefreshStaleQuery(isFocused, query);
  const paging = usePagedList({
    query,
    length: ideas.length,
    placeholder: <IdeaListSkeleton />,
    placeholderHeight: 360,
    errorText: value.server_error,
    refresh,
  });

  const addIdea = () => {
    if (!checkJwtIsExist()) openLoginSoon();
    else if (!coin) navigation.navigate('ChooseCoins', { addStatus: 'createIdea' });
    else if (coin.id) navigation.navigate('CreateTopic', { coin, action: 'createIdea' });
  };

  return (
    <View style={styles.page}>
      {hasNoTag ? (
        <Empty showIcon />
      ) : (
        <LongList
          ref={list}
          keepsPlaceBy={(row) => !isIdeaAd(row)}
          data={ideas}
          keyExtractor={({ id }, index) => String(id ?? `ad-${index}`)}
          renderItem={({ item }) => <IdeaListItem item={item} currentCoinId={coin?.id} />}
          onScroll={onScroll}
          ListHeaderComponent={coin ? null : <Top pinned={pinned} isLoading={query.isPending} />}
          contentContainerStyle={[styles.list, { paddingBottom: bottomInset + 85 }]}
          {...paging}
        />
      )}
      <AddButton label={value.title_add_idea} onPress={addIdea} />
    </View>
  );
};

const Top = ({ pinned, isLoading }: { pinned: PinnedIdea[]; isLoading: boolean }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const openTopic = useOpenTopic();
  return (
    <View style={styles.top}>
      {isLoading && <BlogBannerSkeleton />}
      {pinned.length > 0 && <Slider slides={pinned} onPress={(idea) => openTopic(idea)?.()} />}
      <Text style={[styles.heading, direction.text, { color: color.COLOR_TEXT_200 }]}>{value.title_all_analysis}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingInline: 20, paddingTop: 12 },
  // as wide as the screen
  top: { marginHorizontal: -20, marginBottom: 12, gap: 12 },
  heading: { paddingHorizontal: 20 },
});
