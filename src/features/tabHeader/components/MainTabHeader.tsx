/*
 * Lays out three sections of equal width: bell and loyalty button on the left, the logo in the
 * middle, stories and profile buttons on the right. The bell navigates by itself, while the other
 * buttons run callbacks from the parent. Whether the user is signed in changes the label and
 * picture of the profile button, but the same `pressSlideMenu` runs either way. The stories button
 * needs both `showStoryIcons` and at least one group.
 */
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useIsSignedIn } from '@/data/session/owner';
import { useProfileData } from '@/features/profile';
import { StoriesImagesHorizontal, type StoryGroup, useStoriesQuery } from '@/features/stories';
import { HeaderBase } from '@/ui/headers/HeaderBase';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { LayoutConstants } from '@/ui/layout/constants';

import { BarButton } from './BarButton';
import { NotificationBell } from './NotificationBell';

/**
 * A callback that is left out still leaves its button on the bar, only without an action; without
 * `showStoryIcons` the stories button is not drawn at all.
 */
type Props = {
  pressSlideMenu?: () => void;
  pressOpenStories?: () => void;
  pressLoyalty?: () => void;
  showStoryIcons?: boolean;
  /** Instead of the cached list. */
  storyGroups?: StoryGroup[];
};

const storiesLabel = { fa: 'استوری‌ها', en: 'Stories' };
const newLabel = { fa: 'جدید', en: 'New' };

/** The buttons at both ends need the rest. */
const LOGO_WIDTH = Math.min(100, LayoutConstants.WIDTH - 240);

/** The top bar of the main tabs, the same way round in both languages. */
export const MainTabHeader = ({ pressSlideMenu, pressOpenStories, pressLoyalty, showStoryIcons, ...given }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const isSignedIn = useIsSignedIn();
  const { avatar } = useProfileData();
  const { storyGroups: cached } = useStoriesQuery();
  // `??` falls back for null and undefined only: an empty array from the parent stays empty and
  // hides the stories button, even when the query holds groups.
  const storyGroups = given.storyGroups ?? cached;
  // One element for two uses: the whole picture when signed out, and the fallback of the avatar
  // when signed in.
  const silhouette = <Icons.ProfileMenu width={26} height={26} stroke={color.COLOR_TEXT_200} />;

  return (
    <HeaderBase>
      <View style={[styles.section, styles.left]}>
        <NotificationBell />
        <BarButton accessibilityLabel={value.super_app_customer_loyalty} onPress={pressLoyalty}>
          <Icons.Loyalty width={24} height={24} stroke={color.COLOR_TEXT_200} />
        </BarButton>
      </View>
      <View style={[styles.section, styles.middle]}>
        <Icons.Logo width={LOGO_WIDTH} height={30} fill={color.COLOR_TEXT_500} />
      </View>
      <View style={[styles.section, styles.right]}>
        {showStoryIcons && storyGroups.length > 0 && (
          <BarButton
            accessibilityLabel={storiesLabel[language]}
            aria-valuetext={storyGroups.some((group) => group.has_unseen_story) ? newLabel[language] : undefined}
            onPress={pressOpenStories}
          >
            <StoriesImagesHorizontal stories={storyGroups} size={24} />
          </BarButton>
        )}
        <BarButton accessibilityLabel={isSignedIn ? value.my_profile : value.login} onPress={pressSlideMenu}>
          {isSignedIn ? (
            <RemoteImage source={avatar} fallbackComponent={silhouette} style={styles.avatar} />
          ) : (
            silhouette
          )}
        </BarButton>
      </View>
    </HeaderBase>
  );
};

/**
 * Equal `flex` keeps the logo centred whether one or two buttons stand on the right.
 */
const styles = StyleSheet.create({
  section: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  left: { paddingLeft: 8 },
  middle: { justifyContent: 'center', pointerEvents: 'none' },
  right: { justifyContent: 'flex-end', paddingRight: 8 },
  avatar: { width: 28, height: 28, borderRadius: 14 },
});
