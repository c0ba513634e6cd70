/*
 * Renders the real list with three coins and fires the accessibility actions of a row's handle,
 * then compares the ids passed to `onDragEnd`. This covers the path for moving rows without a drag
 * gesture, including both ends of the list.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { CoinModel } from '@/data/coins/coin';
import { CoinItem } from '@/features/coins';

import { DraggableListWebSocketManager } from './DraggableListWebSocketManager';

/**
 * The ids are 1, 2 and 3 in this order, so moving Ether up must give 2, 1, 3.
 */
const coins = ['Bitcoin', 'Ether', 'Solana'].map((name, index) => CoinModel({ id: index + 1, name, symbol: name }));

test.each([
  ['Ether', 'up', [2, 1, 3]],
  ['Ether', 'down', [1, 3, 2]],
  ['Bitcoin', 'up', undefined],
  ['Solana', 'down', undefined],
])('a screen reader moves %s %s', async (name, actionName, order) => {
  const onDragEnd = jest.fn();
  await render(
    <GestureHandlerRootView>
      <LanguageProvider>
        <DraggableListWebSocketManager
          coins={coins}
          isFocused={false}
          itemHeight={64}
          headerHeight={0}
          renderItem={(coin, grip) => <CoinItem coin={coin} grip={grip} />}
          onDragEnd={(ordered) => onDragEnd(ordered.map(({ id }) => id))}
          onScroll={() => {}}
          ListHeaderComponent={<View />}
          ListEmptyComponent={<View />}
          refreshControl={<View />}
        />
      </LanguageProvider>
    </GestureHandlerRootView>,
    { wrapper: ThemeProvider },
  );
  const handle = screen.getByRole('button', { name: `جابه‌جایی ${name}` });
  await fireEvent(handle, 'accessibilityAction', { nativeEvent: { actionName } });
  // No order means no call at all: Bitcoin moved up is clamped to place 0, where it already
  // stands, so nothing is reported.
  expect(onDragEnd.mock.calls).toEqual(order ? [[order]] : []);
});
