import { Pressable, StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { openUniversalUrl } from '@/core/utils/links';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

import type { StoryGroup } from '../models';
import { getStoryTexts } from '../texts';
import { StoryProgress } from './StoryProgress';

export const HEADER_HEIGHT = 75;
export const CONTROL_HEIGHT = 64;

type Story = StoryGroup['stories'][number];

/** What stands under a story's picture. */
export const getControls = (story: Story | undefined, canComment: boolean) => ({
  comment: canComment && story?.post_id !== undefined,
  link: Boolean(story?.link && story.link_text),
});

type Props = {
  group: StoryGroup;
  current: number;
  /** Of the story that runs, which is this one's only while it is active. */
  progress: SharedValue<number>;
  isActive: boolean;
  canComment: boolean;
  onLoadEnd: (story: Story) => void;
  onClose: () => void;
  onComment: () => void;
};

/** One story group: the current picture, how far it has come, and what it leads to. */
export const StoryGroupPlayer = ({ group, current, progress, isActive, canComment, ...on }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const texts = getStoryTexts(language);
  const direction = useDirection();
  const story = group.stories[current];
  const controls = getControls(story, canComment);
  const white = color.COLOR_TEXT_ON;
  const loader = <LogoLoader size={30} color={white} />;

  return (
    <View style={styles.page}>
      <View style={styles.picture}>
        {story && (
          <RemoteImage
            key={story.id}
            source={story.image_url}
            placeholder={loader}
            fallbackComponent={<Icons.EmptyList width={140} height={140} />}
            onLoadEnd={() => on.onLoadEnd(story)}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      <StoryProgress count={group.stories.length} current={current} progress={isActive ? progress : undefined} />
      <View style={styles.header}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={value.close}
          onPress={on.onClose}
          style={styles.close}
        >
          <Icons.Close width={18} height={18} stroke={white} />
        </Pressable>
        <Text size={16} fontScale={false} numberOfLines={1} style={[styles.title, { color: white }]}>
          {group.title}
        </Text>
        <RemoteImage source={group.image_url} placeholder={<View />} style={[styles.avatar, { borderColor: white }]} />
      </View>
      {controls.comment && (
        <View style={styles.control}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={texts.comment}
            onPress={on.onComment}
            style={[styles.comment, direction.row, { borderColor: white }]}
          >
            <Text size={12} style={{ color: white }}>
              {texts.commentHint}
            </Text>
            <Icons.Send width={20} height={20} stroke={white} />
          </Pressable>
        </View>
      )}
      {controls.link && (
        <View style={styles.control}>
          <Pressable
            accessibilityRole="link"
            onPress={() => void openUniversalUrl(story?.link)}
            style={({ pressed }) => [styles.link, { backgroundColor: color.COLOR_PRIMARY, opacity: pressed ? 0.8 : 1 }]}
          >
            <Text size={16} weight="500" numberOfLines={1} style={{ color: color.COLOR_ON_PRIMARY }}>
              {story?.link_text}
            </Text>
          </Pressable>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 10, overflow: 'hidden' },
  header: {
    position: 'absolute',
    top: 24,
    left: 10,
    right: 10,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, textAlign: 'right' },
  avatar: { width: 36, height: 36, borderWidth: 2, borderRadius: 18 },
  control: { height: CONTROL_HEIGHT, justifyContent: 'center', paddingHorizontal: 16 },
  comment: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 22,
  },
  link: { height: 48, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, borderRadius: 10 },
});
