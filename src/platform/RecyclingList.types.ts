import type { LegendListProps, LegendListRef } from '@legendapp/list/react-native';
import type { Ref } from 'react';

export type RecyclingListRef = LegendListRef;

export type RecyclingListProps<Item> = LegendListProps<Item> & { ref?: Ref<RecyclingListRef> };
