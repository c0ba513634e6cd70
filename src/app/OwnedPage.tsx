import { StackActions } from '@react-navigation/native';
import { createContext, Fragment, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { ForeignPage } from '@/data/cache/initialRecord';
import { useIsSignedIn, useSession } from '@/data/session/owner';
import { useProfileData, useUserProfile } from '@/features/profile';
import { Inert } from '@/platform/Inert';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { holdsTypedText } from '@/ui/inputs/typedText';
import { Container } from '@/ui/layout/Container';
import { keepLayersClosed } from '@/ui/layout/openLayers';
import { Loading } from '@/ui/loading/Loading';
import type { Navigation } from '@/ui/navigation/routes';
import { Empty } from '@/ui/states/Empty';

import { type PageOwner, receiveVisitor, type Visitor } from './pageOwner';

const VisitorContext = createContext<Visitor | undefined>(undefined);

/** Around the pages: tells them who uses the phone. */
export const VisitorProvider = ({ children }: { children: ReactNode }) => {
  const session = useSession();
  const isSignedIn = useIsSignedIn();
  const { user_id: id } = useProfileData();
  return <VisitorContext value={{ session, isSignedIn, id }}>{children}</VisitorContext>;
};

type PageProps = {
  route: { key: string; name: string; params?: object };
  navigation: Navigation;
  isCovered: boolean;
};

/** Milliseconds that a page waits which loses little when it begins anew. */
const PATIENCE = 2000;

/** Whether the page was opened with more than names and ids: with a record, which may be its user's, or a way back into one. */
const holdsRecord = ({ name, params }: PageProps['route']) =>
  name !== 'BottomTabs' && Object.values(params ?? {}).some((value) => value instanceof Object);

/**
 * Whether what is lost by a new beginning is worth a wait. Nobody knows what is being written in a page of the hub. Without
 * the tabs nobody gets anywhere: they never wait for long.
 */
const holdsWork = (route: PageProps['route']) =>
  holdsRecord(route) || route.name === 'TrendsDetail' || (route.name !== 'BottomTabs' && holdsTypedText(route.key));

/** The user has been asked for already. */
const AwaitedUser = ({ route, navigation, isCovered, onGiveUp }: PageProps & { onGiveUp: () => void }) => {
  const { value } = useTranlator();
  const { isFetching, errorUpdateCount, refetch } = useUserProfile();
  const hasFailed = errorUpdateCount > 0;
  useEffect(() => (isCovered ? undefined : keepLayersClosed()), [isCovered]);
  const giveUp = useEffectEvent(() => {
    if (!holdsWork(route)) onGiveUp();
  });
  useEffect(() => {
    const timer = setTimeout(() => giveUp(), hasFailed ? 0 : PATIENCE);
    return () => clearTimeout(timer);
  }, [hasFailed]);
  return (
    <View style={StyleSheet.absoluteFill}>
      <Container>
        {navigation.canGoBack() && <HeaderBack navigation={navigation} />}
        {isFetching ? <Loading /> : <Empty showIcon description={value.server_error} tryAgain={() => void refetch()} />}
      </Container>
    </View>
  );
};

const Leave = ({ route, navigation }: Omit<PageProps, 'isCovered'>) => {
  useEffect(() => {
    navigation.dispatch({ ...StackActions.pop(), source: route.key, target: navigation.getState().key });
  }, [navigation, route.key]);
  return null;
};

/** A page with all that its user has done there, which no other user sees. */
export const OwnedPage = ({ children, ...page }: PageProps & { children: ReactNode }) => {
  const visitor = use(VisitorContext);
  const [{ owner, times }, setVisit] = useState<{ owner: PageOwner; times: number }>({ owner: undefined, times: 0 });
  const { isWithheld = false, ...next } = visitor ? receiveVisitor(owner, visitor) : { owner };
  if (next.owner !== owner) setVisit({ owner: next.owner, times: next.beginsAnew ? times + 1 : times });
  if (times > 0 && holdsRecord(page.route)) return <Leave {...page} />;
  return (
    <>
      <Inert when={isWithheld}>
        <ForeignPage value={isWithheld}>
          <Fragment key={times}>{children}</Fragment>
        </ForeignPage>
      </Inert>
      {isWithheld && <AwaitedUser {...page} onGiveUp={() => setVisit({ owner: visitor?.session, times: times + 1 })} />}
    </>
  );
};
