import { onlineManager, QueryObserver } from '@tanstack/react-query';
import { waitFor } from '@testing-library/react-native';

import { queryClient } from './queryClient';

it('fails at once without a network, keeps what it has, and asks again when the network is back', async () => {
  let isReachable = true;
  const queryFn = jest.fn(async () => {
    if (!isReachable) throw new Error('No network');
    return 'prices';
  });
  const observer = new QueryObserver(queryClient, { queryKey: ['market'], queryFn });
  queryClient.mount();
  const stop = observer.subscribe(() => {});
  await observer.refetch();

  isReachable = false;
  onlineManager.setOnline(false);
  expect(await observer.refetch()).toMatchObject({ status: 'error', fetchStatus: 'idle', data: 'prices' });

  isReachable = true;
  onlineManager.setOnline(true);
  await waitFor(() => expect(observer.getCurrentResult()).toMatchObject({ status: 'success', data: 'prices' }));
  stop();
  queryClient.unmount();
  queryClient.clear();
});
