/*
 * Shows one campaign under a header with a close button. The route brings the campaign's url, the
 * query fetches it, and renderPage picks between the content, the loading sign, the notice that it
 * has ended and an error with another try. The header stays in all these cases, so the page can
 * always be closed.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { standOut } from '@/core/utils/colors';
import { openUniversalUrl } from '@/core/utils/links';
import { isNotFound } from '@/data/requests/errors';
import { HeaderBase } from '@/ui/headers/HeaderBase';
import { HeaderButton } from '@/ui/headers/HeaderButton';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import { Loading } from '@/ui/loading/Loading';
import { LottieImage } from '@/ui/loading/LottieImage';
import type { Routes } from '@/ui/navigation/routes';
import { Empty } from '@/ui/states/Empty';
import { Text } from '@/ui/text/Text';
import { WrittenText } from '@/ui/text/WrittenText';

import type { Campaign as CampaignRecord } from '../models';
import { useCampaignDetailQuery } from '../queries';

/**
 * Goes through standOut together with the theme's surface colour before the label is drawn.
 */
const LABEL_COLOR = '#1d80cf';
const ended = { fa: 'این کمپین به پایان رسیده است.', en: 'This campaign has ended.' };

/**
 * The button appears when there is a text or an icon for it, and a press opens banner_destination.
 * Its two colours fall back to the theme separately: a button_color of "15,118,300" is read as
 * undefined because 300 is over 255, while a valid button_text_color is still used.
 */
const CampaignContent = ({ campaign }: { campaign: CampaignRecord }) => {
  const { color } = useTheme();
  // Stands in for the picture through RemoteImage's fallback and fills the room it is given.
  const noPicture = (
    <View style={[styles.noPicture, { backgroundColor: color.COLOR_SURFACE_200 }]}>
      <Icons.LogoIcon width={50} height={50} fill={color.COLOR_BORDER_100} />
    </View>
  );
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <RemoteImage source={campaign.image_url} fallbackComponent={noPicture} style={styles.picture} />
      <WrittenText takesItsSide size={11} style={{ color: standOut(LABEL_COLOR, color.COLOR_SURFACE_100, 4.5) }}>
        {campaign.label}
      </WrittenText>
      <WrittenText takesItsSide size={16} weight="bold" numberOfLines={2} style={{ color: color.COLOR_TEXT_400 }}>
        {campaign.campaign_title}
      </WrittenText>
      <WrittenText takesItsSide style={[styles.description, { color: color.COLOR_TEXT_400 }]}>
        {campaign.description}
      </WrittenText>
      {campaign.button_text || campaign.icon ? (
        <Pressable
          accessibilityRole="link"
          onPress={() => void openUniversalUrl(campaign.banner_destination)}
          style={({ pressed }) => [
            styles.button,
            { backgroundColor: campaign.button_color ?? color.COLOR_PRIMARY, opacity: pressed ? 0.8 : 1 },
          ]}
        >
          <Text weight="500" style={{ color: campaign.button_text_color ?? color.COLOR_ON_PRIMARY }}>
            {campaign.button_text}
          </Text>
          {campaign.icon ? <LottieImage icon_url={campaign.icon} size={30} /> : null}
        </Pressable>
      ) : null}
    </ScrollView>
  );
};

/** A promotion on a page of its own, with the way to what it promotes. */
export const Campaign = () => {
  const navigation = useNavigation();
  // The route is spelled 'Campain' here, in screens.ts and in the navigator; the spellings must
  // agree.
  const { params } = useRoute<RouteProp<Routes, 'Campain'>>();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  // An empty url disables the query, which then has no data, no error and no fetch under way.
  // renderPage has to handle that case by itself.
  const { url } = params.item;
  const { data: campaign, isFetching, error, refetch } = useCampaignDetailQuery(url);

  // The order of the checks matters, as several can hold at once: a campaign in the cache may be
  // refetching or may have just failed to refresh.
  const renderPage = () => {
    // Comes first so that a campaign already at hand stays on the page during a refetch and after
    // one that failed.
    if (campaign) return <CampaignContent campaign={campaign} />;
    // Stands before both notices, so another try shows the loading sign, and a cached null is not
    // called ended while it is being asked for again.
    if (isFetching) return <Loading />;
    // Null is a reply that advertises nothing, and a not-found error means the same to the reader.
    // Trying again would not help, so no button is offered.
    if (!url || campaign === null || isNotFound(error)) return <Empty showIcon description={ended[language]} />;
    // What remains is a failure that may pass, such as status 500, so the request can be repeated.
    return <Empty showIcon description={value.server_error} tryAgain={() => void refetch()} />;
  };
  return (
    <Container>
      <HeaderBase>
        <HeaderButton accessibilityLabel={value.close} onPress={() => navigation.goBack()} style={styles.close}>
          <Icons.Close width={14} height={14} stroke={color.COLOR_TEXT_400} />
        </HeaderButton>
        <Text
          accessibilityRole="header"
          size={18}
          weight="bold"
          numberOfLines={1}
          style={[styles.title, { color: color.COLOR_TEXT_400 }]}
        >
          {campaign?.page_title}
        </Text>
        <View style={styles.close} />
      </HeaderBase>
      {renderPage()}
    </Container>
  );
};

/**
 * The close style also sizes the empty view at the other end of the header. Equal widths on both
 * sides keep the title in the middle.
 */
const styles = StyleSheet.create({
  close: { width: LayoutConstants.HeaderHeight, height: LayoutConstants.HeaderHeight, alignItems: 'center' },
  title: { flex: 1, textAlign: 'center' },
  content: { padding: 20, gap: 12 },
  picture: { width: '100%', height: 200, borderRadius: 10 },
  noPicture: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  description: { lineHeight: 28 },
  button: {
    alignSelf: 'center',
    minWidth: '50%',
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 20,
    marginTop: 8,
    borderRadius: 25,
  },
});
