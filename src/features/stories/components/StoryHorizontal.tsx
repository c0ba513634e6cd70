/*
 * Shows the story groups as a scrolling strip of round pictures and opens a group's stories on a
 * press. Groups and loading state come from the props where given and otherwise from the stories
 * query, each on its own. Unseen groups stand out by stronger colours, and seen ones are faded.
 */
import { StackActions } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { LayoutConstants } from '@/ui/layout/constants';
import { SidewaysRow } from '@/ui/layout/SidewaysRow';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import type { Navigation } from '@/ui/navigation/routes';

import type { StoryGroup } from '../models';
import { useStoriesQuery } from '../queries';
import { getStoryTexts } from '../texts';

/**
 * Height of the band and width of each ring alike, so the rings fill the band from top to bottom.
 */
const SIZE = LayoutConstants.StoryHeaderHeight;

/**
 * A new group differs by opacity: 0.8 against 0.4 for the ring, 0.4 against 0.3 for the disc and 1
 * against 0.4 for the picture. Screen readers can't tell that, so they get it as the value text.
 */
const Circle = ({ group, onPress }: { group: StoryGroup; onPress: () => void }) => {
  const { language } = useTranlator();
  const isNew = group.has_unseen_story;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={group.title}
      aria-valuetext={isNew ? getStoryTexts(language).isNew : undefined}
      hitSlop={5}
      onPress={onPress}
      style={({ pressed }) => [
        styles.ring,
        { borderColor: colorToHexWithOpacity(group.color, isNew ? 0.8 : 0.4), opacity: pressed ? 0.6 : 1 },
      ]}
    >
      <View style={[styles.disc, { backgroundColor: colorToHexWithOpacity(group.color, isNew ? 0.4 : 0.3) }]}>
        <RemoteImage
          source={group.image_url}
          resizeMode="contain"
          placeholder={<View />}
          fallbackComponent={<View />}
          style={[styles.picture, { opacity: isNew ? 1 : 0.4 }]}
        />
      </View>
    </Pressable>
  );
};

type Props = {
  /**
   * Only dispatch is needed. Without it the strip is still drawn, but a press does nothing.
   */
  navigation?: Pick<Navigation, 'dispatch'>;
  /** Instead of the cached list. */
  storyGroups?: StoryGroup[] | null;
  /**
   * Null or undefined leaves the answer to the query, while false counts as given.
   */
  isLoading?: boolean | null;
};

/** The strip of story groups; a press opens the group's stories. */
export const StoryHorizontal = ({ navigation, ...given }: Props) => {
  const { color } = useTheme();
  // Runs even when groups are given, as a hook can't be called conditionally.
  const query = useStoriesQuery();
  // An empty list that was given stays empty; only null or undefined falls back to the query.
  const groups = given.storyGroups ?? query.storyGroups;
  const isLoading = given.isLoading ?? query.isLoading;

  // A group without stories does not open. A push adds a page even when a StoryContent is already
  // on the stack, and the page gets the group's id alone.
  const open = ({ id, stories }: StoryGroup) => {
    if (stories.length > 0) navigation?.dispatch(StackActions.push('StoryContent', { id }));
  };

  // Groups go before loading, so a reload does not hide the strip behind the loader. With neither,
  // the band stays empty but keeps its height, and what lies below does not move.
  return (
    <View style={[styles.band, { backgroundColor: color.COLOR_SURFACE_100 }]}>
      {groups.length > 0 ? (
        <SidewaysRow style={styles.scroll} contentContainerStyle={styles.row}>
          {groups.map((group) => (
            <Circle key={group.id} group={group} onPress={() => open(group)} />
          ))}
        </SidewaysRow>
      ) : (
        isLoading && <LogoLoader size={20} />
      )}
    </View>
  );
};

/**
 * The ring follows SIZE, but the disc is fixed at 36 with a radius of 18, so a change of SIZE
 * alters the gap between them.
 */
const styles = StyleSheet.create({
  band: { width: '100%', height: SIZE, alignItems: 'center', justifyContent: 'center' },
  scroll: { alignSelf: 'stretch' },
  row: { gap: 10, paddingHorizontal: 20 },
  ring: {
    width: SIZE,
    height: SIZE,
    borderWidth: 1,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { height: '100%', aspectRatio: 1, borderRadius: 10 },
});
