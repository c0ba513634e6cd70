import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { newImageURL } from '@/data/requests/addresses';
import { HubAvatar, useOpenAuthor } from '@/features/hub';
import { READING_SIDE, ReadingTitle } from '@/features/news';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { Text } from '@/ui/text/Text';

import type { Idea } from '../models';

/** What an analysis is about, who wrote it, and its title. */
export const IdeaHeader = ({ idea }: { idea: Idea }) => {
  const { color } = useTheme();
  const direction = useDirection();
  const { author, coins } = idea;
  const openAuthor = useOpenAuthor(author);

  return (
    <>
      <View>
        <View style={styles.coins}>
          {coins.map(({ id, symbol }) => (
            <View key={id} style={[styles.coin, { backgroundColor: color.COLOR_SURFACE_100 }]}>
              <CoinLogo size={20} logo={`${newImageURL}/${id}/64x64.png`} />
              <Text size={12} numberOfLines={1} style={[styles.symbol, { color: color.COLOR_TEXT_300 }]}>
                {symbol}
              </Text>
            </View>
          ))}
        </View>
      </View>
      {author && (
        <Pressable
          accessibilityRole="button"
          disabled={!openAuthor}
          onPress={openAuthor}
          style={({ pressed }) => [styles.author, direction.row, pressed && { opacity: 0.6 }]}
        >
          <HubAvatar address={author.avatar} size={32} />
          <Text size={12} style={{ color: color.COLOR_TEXT_300 }}>
            {author.name || author.username}
          </Text>
        </Pressable>
      )}
      <ReadingTitle>{idea.title}</ReadingTitle>
    </>
  );
};

const styles = StyleSheet.create({
  // over the picture, from its lower edge upwards; a press there opens it
  coins: {
    position: 'absolute',
    bottom: 8,
    left: 8,
    right: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 4,
    pointerEvents: 'none',
  },
  coin: {
    maxWidth: '100%',
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 8,
    borderRadius: 8,
  },
  symbol: { flexShrink: 1 },
  author: { minHeight: 44, alignItems: 'center', gap: 8, marginTop: 8, paddingHorizontal: READING_SIDE },
});
