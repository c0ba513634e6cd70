import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import type { LongListProps } from '@/ui/layout/LongList';

import { StoriesTabHeader } from './StoriesTabHeader';

type OnScroll = NonNullable<LongListProps<unknown>['onScroll']>;

/** A tab with lists under the stories: as soon as one is scrolled, the stories fold away. */
export const StoriesTab = ({ children }: { children: (onScroll: OnScroll) => ReactNode }) => {
  const { color } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const foldStories: OnScroll = ({ nativeEvent }) => {
    // a list that is pulled down has not been scrolled
    if (nativeEvent.contentOffset.y >= 0) setIsOpen(false);
  };
  return (
    <View style={[styles.screen, { backgroundColor: color.COLOR_SURFACE_100 }]}>
      <StoriesTabHeader isOpen={isOpen} onOpen={() => setIsOpen(true)} />
      {children(foldStories)}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
