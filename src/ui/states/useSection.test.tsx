import type { UseQueryResult } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';

import { useSection } from './useSection';

const mockToast = jest.fn();
jest.mock('@/ui/toast/toast', () => ({ useToast: () => mockToast }));

const failed = { data: [1], isError: true, isFetching: false, errorUpdatedAt: 5 };

const useShown = ({ query, isInView }: { query: object; isInView: boolean }) =>
  useSection(query as UseQueryResult<number[]>, { isInView, staleMessage: 'Old data' });

test('tells each failed refresh once, and only while there are rows to look at', async () => {
  const { rerender } = await renderHook(useShown, { initialProps: { query: { ...failed, data: [] }, isInView: true } });
  await rerender({ query: { ...failed, isFetching: true }, isInView: true });
  await rerender({ query: failed, isInView: false });
  expect(mockToast).not.toHaveBeenCalled();

  await rerender({ query: failed, isInView: true });
  await rerender({ query: { ...failed, isFetching: true }, isInView: true });
  await rerender({ query: { ...failed }, isInView: true });
  expect(mockToast).toHaveBeenCalledTimes(1);

  await rerender({ query: { ...failed, errorUpdatedAt: 9 }, isInView: true });
  expect(mockToast).toHaveBeenCalledTimes(2);
});
