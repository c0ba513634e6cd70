import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { checkJwtIsExist } from '@/core/utils/account';
import { TrendItem, TrendItemSkeleton } from '@/features/hub';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import { LongList } from '@/ui/layout/LongList';
import type { Routes } from '@/ui/navigation/routes';
import { usePagedList } from '@/ui/states/usePagedList';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { FollowAction } from '../profiles/api';
import type { HeroImageData } from '../profiles/components/Avatar';
import { HeroImageViewer } from '../profiles/components/HeroImageViewer';
import { ProfileHeader } from '../profiles/components/ProfileHeader';
import {
  useFollowPublicProfileMutation,
  usePublicProfileActivitiesQuery,
  usePublicProfileQuery,
} from '../profiles/queries';

const CARD_HEIGHT = 150;

/** A user of the hub, and what they have written there. */
export const PublicProfile = () => {
  const navigation = useNavigation();
  const { username } = useRoute<RouteProp<Routes, 'PublicProfile'>>().params;
  const { value } = useTranlator();
  const toast = useToast();
  const handleError = useErrorHandler();
  const profile = usePublicProfileQuery(username);
  const query = usePublicProfileActivitiesQuery(username);
  const follow = useFollowPublicProfileMutation(username);
  const [openPicture, setOpenPicture] = useState<HeroImageData>();
  const activities = query.data ?? [];
  const list = usePagedList({
    query,
    length: activities.length,
    placeholder: <TrendItemSkeleton variant="reply" hideHeader />,
    placeholderHeight: CARD_HEIGHT,
    errorText: value.server_error,
    refresh: () => Promise.allSettled([profile.refetch(), query.refetch()]),
  });

  const changeFollow = async (action: FollowAction) => {
    if (!checkJwtIsExist()) {
      navigation.navigate('Login');
      return;
    }
    try {
      await follow.mutateAsync(action);
      toast({ type: 'success', message: action === 'follow' ? value.follow_success : value.unfollow_success });
    } catch (failure) {
      handleError(failure);
    }
  };

  return (
    <Container>
      <Header navigation={navigation} title="پروفایل کاربر" />
      <LongList
        {...list}
        data={activities}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => <TrendItem item={item} hideHeader />}
        ListHeaderComponent={
          <ProfileHeader
            profile={profile.data}
            fallbackName={username}
            loading={profile.isFetching}
            followPending={follow.isPending}
            onFollow={(action) => void changeFollow(action)}
            onOpenAvatar={setOpenPicture}
          />
        }
        ListHeaderComponentStyle={{ marginInline: -20 }}
        contentContainerStyle={{ paddingInline: 20 }}
      />
      {openPicture && <HeroImageViewer data={openPicture} onClose={() => setOpenPicture(undefined)} />}
    </Container>
  );
};
