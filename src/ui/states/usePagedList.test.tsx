import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { usePagedList } from './usePagedList';

const idle = {
  error: null,
  errorUpdatedAt: 0,
  fetchNextPage: jest.fn(),
  refetch: jest.fn(),
  hasNextPage: true,
  isError: false,
  isFetching: false,
  isFetchingNextPage: false,
  isFetchNextPageError: false,
  isPending: false,
  isPlaceholderData: false,
};

type Shown = {
  query?: Partial<typeof idle>;
  length?: number;
  isActive?: boolean;
  refresh?: () => Promise<unknown>;
};

const useList = ({ query, ...list }: Shown) =>
  usePagedList({
    query: { ...idle, ...query },
    length: 20,
    placeholder: <Text>…</Text>,
    placeholderHeight: 400,
    errorText: 'failed',
    emptyText: 'nothing',
    ...list,
  });

const wrapper = ({ children }: { children: React.ReactNode }) => (
  <LanguageProvider>
    <ThemeProvider>{children}</ThemeProvider>
  </LanguageProvider>
);

afterEach(() => jest.clearAllMocks());

test('reading to the end loads the next page once, when nothing else is being fetched', async () => {
  const initialProps: Shown = { query: { isFetching: true } };
  const { result, rerender } = await renderHook(useList, { initialProps, wrapper });
  await act(() => result.current.onEndReached());
  expect(idle.fetchNextPage).not.toHaveBeenCalled();
  await rerender({});
  expect(idle.fetchNextPage).toHaveBeenCalledTimes(1);
  await rerender({ query: { isFetching: true, isFetchingNextPage: true } });
  await rerender({ length: 40 });
  expect(idle.fetchNextPage).toHaveBeenCalledTimes(1);
});

test.each<[string, Shown]>([
  ['there is none', { query: { hasNextPage: false } }],
  ['the last one failed', { query: { isError: true, isFetchNextPageError: true } }],
  ['another page covers the list', { isActive: false }],
])('loads no next page when %s', async (_why, initialProps) => {
  const { result } = await renderHook(useList, { initialProps, wrapper });
  await act(() => result.current.onEndReached());
  expect(idle.fetchNextPage).not.toHaveBeenCalled();
});

test('a list that could not be renewed is read on all the same', async () => {
  const { result } = await renderHook(useList, { initialProps: { query: { isError: true } }, wrapper });
  await act(() => result.current.onEndReached());
  expect(idle.fetchNextPage).toHaveBeenCalledTimes(1);
});

const List = (shown: Shown) => {
  const { ListEmptyComponent, ListFooterComponent } = useList(shown);
  return <View>{shown.length === 0 ? ListEmptyComponent : ListFooterComponent}</View>;
};

test.each<[string, Shown, RegExp]>([
  ['the first load', { length: 0, query: { isPending: true } }, /^…$/],
  ['another order of the rows', { length: 0, query: { isPlaceholderData: true } }, /^…$/],
  ['a second attempt', { length: 0, query: { isError: true, isFetching: true } }, /^…$/],
  ['a failed first load', { length: 0, query: { isError: true } }, /^failed$/],
  ['an empty list', { length: 0 }, /^nothing$/],
  ['the next page on its way', { query: { isFetchingNextPage: true } }, /^…$/],
  ['a failed next page', { query: { isError: true, isFetchNextPageError: true } }, /^failed · /],
])('says at its place: %s', async (_what, shown, text) => {
  await render(<List {...shown} />, { wrapper });
  expect(screen.getAllByText(text).length).toBeGreaterThan(0);
});

test("the end of a list says nothing of a renewal's failure", async () => {
  await render(<List query={{ isError: true }} />, { wrapper });
  expect(screen.queryByText(/failed/)).toBeNull();
});

test('"try again" asks for all that a pull asks for', async () => {
  const refresh = jest.fn();
  await render(<List length={0} query={{ isError: true }} refresh={refresh} />, { wrapper });
  await fireEvent.press(screen.getByRole('button'));
  expect(refresh).toHaveBeenCalledTimes(1);
});
