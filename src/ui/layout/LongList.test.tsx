import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ThemeProvider } from '@/core/theme/theme';

import { LongList } from './LongList';

jest.mock('@legendapp/list/react-native', () => jest.requireActual('@legendapp/list/react-native'));

const items = [1, 2];

const list = (word: string) => (
  <LongList data={items} keyExtractor={String} renderItem={({ item }) => <Text>{`${word} ${item}`}</Text>} />
);

test('rows on screen follow what the screen draws them with', async () => {
  await render(list('former'), { wrapper: ThemeProvider });
  const [scrollView] = screen.container.queryAll((node) => node.type === 'RCTScrollView');
  await fireEvent(scrollView!, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 844 } } });
  expect(screen.getByText('former 2')).toBeTruthy();
  await screen.rerender(list('newest'));
  expect(screen.getByText('newest 2')).toBeTruthy();
});

test('its owner has it at hand all the time: it asks where the reader stands while rows come', async () => {
  const ref = jest.fn();
  const withRows = (rows: number[]) => (
    <LongList ref={ref} data={rows} keyExtractor={String} renderItem={({ item }) => <Text>{item}</Text>} />
  );
  await render(withRows([2]), { wrapper: ThemeProvider });
  await screen.rerender(withRows([1, 2]));
  expect(ref.mock.calls).toEqual([[expect.anything()]]);
});
