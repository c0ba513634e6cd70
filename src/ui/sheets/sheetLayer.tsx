import { type PropsWithChildren, type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { createListeners } from '@/core/utils/listeners';
import { Inert } from '@/platform/Inert';

type State = {
  content: ReactNode;
  isClosing: boolean;
  /** Another sheet lies on it. */
  isCovered: boolean;
};

const createStore = () => {
  let state: State = { content: null, isClosing: false, isCovered: false };
  const { subscribe, tell } = createListeners();
  return {
    get: () => state,
    change: (changes: Partial<State>) => {
      state = { ...state, ...changes };
      tell();
    },
    subscribe,
  };
};

type OfStore = { store: ReturnType<typeof createStore> };

const useStore = ({ get, subscribe }: OfStore['store']) => useSyncExternalStore(subscribe, get);

/** Once the sheet begins to leave, touches reach what lies below it. */
const Frame = ({ store, children }: PropsWithChildren<OfStore>) => {
  const { isClosing, isCovered } = useStore(store);
  return (
    <View role="dialog" pointerEvents={isClosing ? 'none' : 'box-none'} style={StyleSheet.absoluteFill}>
      <Inert when={isClosing || isCovered}>{children}</Inert>
    </View>
  );
};

/** Draws the content together with whoever gives it: a text field that is drawn later loses what is typed meanwhile. */
const Content = ({ store }: OfStore) => useStore(store).content;

/** Reaches the far side of the portal that a sheet is drawn through, which hands its own children on a step late. */
export const useSheetLayer = (content: ReactNode, isCovered: boolean) => {
  const [layer] = useState(() => {
    const store = createStore();
    return {
      Container: ({ children }: PropsWithChildren) => <Frame store={store}>{children}</Frame>,
      content: <Content store={store} />,
      change: store.change,
    };
  });
  useLayoutEffect(() => layer.change({ content, isCovered }), [layer, content, isCovered]);
  return layer;
};
