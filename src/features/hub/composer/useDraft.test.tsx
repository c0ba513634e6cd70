import { act, renderHook } from '@testing-library/react-native';

import { forgetUserSnapshots } from '@/data/cache/snapshots';

import { useDraft } from './useDraft';

const open = async (subject: string) => {
  const { result, unmount } = await renderHook(() => useDraft(subject));
  return { draft: result, close: () => act(() => unmount()) };
};

test('a text is there again where it was begun, until it is published or its user has gone', async () => {
  const first = await open('topic 1');
  await act(async () => first.draft.current.change({ text: 'To be continued', categoryId: 4 }));
  await first.close();

  const elsewhere = await open('topic 2');
  expect(elsewhere.draft.current.topic.text).toBe('');
  await elsewhere.close();
  const again = await open('topic 1');
  expect(again.draft.current.topic).toEqual({ title: '', text: 'To be continued', categoryId: 4 });
  await act(async () => again.draft.current.discard());
  await again.close();
  const afterwards = await open('topic 1');
  expect(afterwards.draft.current.topic.text).toBe('');

  await act(async () => afterwards.draft.current.change({ text: 'A secret' }));
  await afterwards.close();
  forgetUserSnapshots();
  const { draft } = await open('topic 1');
  expect(draft.current.topic.text).toBe('');
});
