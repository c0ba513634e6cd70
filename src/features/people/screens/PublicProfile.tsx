import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { isNotFound } from '@/data/requests/errors';
import { TrendItem, TrendItemSkeleton, useFollow } from '@/features/hub';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import { LongList } from '@/ui/layout/LongList';
import type { Routes } from '@/ui/navigation/routes';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { Empty } from '@/ui/states/Empty';
import { RetryLine } from '@/ui/states/RetryLine';
import { usePagedList } from '@/ui/states/usePagedList';

import type { HeroImageData } from '../profiles/components/Avatar';
import { HeroImageViewer } from '../profiles/components/HeroImageViewer';
import { ProfileHeader } from '../profiles/components/ProfileHeader';
import { usePublicProfileActivitiesQuery, usePublicProfileQuery } from '../profiles/queries';

const CARD_HEIGHT = 150;

const titles = { fa: 'پروفایل کاربر', en: 'User profile' };

/** A user of the hub, and what they have written there. */
export const PublicProfile = () => {
  const navigation = useNavigation();
  const requireSignIn = useRequireSignIn();
  const { username } = useRoute<RouteProp<Routes, 'PublicProfile'>>().params;
  const { value, language } = useTranlator();
  const profile = usePublicProfileQuery(username);
  const query = usePublicProfileActivitiesQuery(username);
  const follow = useFollow({ followed: value.follow_success, unfollowed: value.unfollow_success });
  const [openPicture, setOpenPicture] = useState<HeroImageData>();
  const activities = query.data ?? [];
  const list = usePagedList({
    query,
    length: activities.length,
    placeholder: <TrendItemSkeleton variant="reply" hideHeader />,
    placeholderHeight: CARD_HEIGHT,
    errorText: value.server_error,
    whenEmpty: <Empty showIcon />,
    refresh: () => Promise.allSettled([profile.refetch(), query.refetch()]),
  });

  // when the list has failed as well, its own "try again" asks for both
  const isOnlyPersonMissing = profile.isError && !profile.data && query.data !== undefined;

  if (!profile.data && isNotFound(profile.error)) {
    return (
      <Container>
        <Header navigation={navigation} title={titles[language]} />
        <Empty showIcon failure={profile.error} />
      </Container>
    );
  }

  const changeFollow = (isFollowed: boolean) => {
    if (requireSignIn()) follow.mutate({ username, isFollowed });
  };

  return (
    <Container>
      <Header navigation={navigation} title={titles[language]} />
      <LongList
        {...list}
        data={activities}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => <TrendItem item={item} hideHeader />}
        ListHeaderComponent={
          <>
            <ProfileHeader
              profile={profile.data}
              fallbackName={username}
              loading={profile.isFetching}
              followPending={follow.isPending}
              onFollow={changeFollow}
              onOpenAvatar={setOpenPicture}
            />
            {isOnlyPersonMissing && (
              <RetryLine
                message={value.server_error}
                disabled={profile.isFetching}
                onPress={() => void profile.refetch()}
              />
            )}
          </>
        }
        ListHeaderComponentStyle={{ marginInline: -20 }}
        contentContainerStyle={{ paddingInline: 20 }}
      />
      {openPicture && (
        <HeroImageViewer
          data={openPicture}
          onClose={(closed) => setOpenPicture((open) => (open === closed ? undefined : open))}
        />
      )}
    </Container>
  );
};
