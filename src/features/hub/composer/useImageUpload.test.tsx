import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';

import { LanguageProvider } from '@/core/language/language';

import { apiUploadTopicImage, apiVerifyTopicImage } from './api';
import type { KeptPicture } from './topicDraft';
import { useImageUpload } from './useImageUpload';

jest.mock('./api');
let mockCount = 0;
jest.mock('@/platform/imagePicker', () => ({
  pickPicture: async () => ({ uri: `picture-${++mockCount}` }),
  shrinkPicture: async ({ uri }: { uri: string }) => `${uri} copy ${++mockCount}`,
}));

const verify = jest.mocked(apiVerifyTopicImage);
const upload = jest.mocked(apiUploadTopicImage);
const approved = { isApproved: true, message: '' };

beforeEach(() => {
  verify.mockReset().mockResolvedValue(approved);
  upload.mockReset().mockResolvedValue('link');
});

const start = async (begun: KeptPicture[] = []) => {
  const { result } = await renderHook(() => useImageUpload('topic 1', ...useState(begun)), {
    wrapper: LanguageProvider,
  });
  return {
    add: () => act(() => result.current.addPicture('gallery')),
    get: (index: number) => result.current.pictures[index]!,
    call: result,
  };
};

test('a refused picture is checked again, once however often it is pressed, and never sent unchecked', async () => {
  verify.mockResolvedValueOnce({ isApproved: false, message: 'Too dark' });
  const { add, get, call } = await start();
  await add();
  expect(get(0)).toMatchObject({ state: 'rejected', message: 'Too dark' });

  let answer: (reply: typeof approved) => void = jest.fn();
  verify.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const refused = get(0);
  await act(async () => {
    call.current.tryAgain(refused);
    call.current.tryAgain(refused);
  });
  await act(async () => call.current.tryAgain(get(0)));
  expect(verify).toHaveBeenCalledTimes(2);
  expect(upload).not.toHaveBeenCalled();
  await act(async () => answer(approved));
  expect(get(0)).toMatchObject({ state: 'uploaded', progress: 100, link: 'link' });
});

test('a failed upload is repeated without a new check', async () => {
  upload.mockResolvedValueOnce(undefined).mockRejectedValueOnce({ status: 500, message: 'No room' });
  const { add, get, call } = await start();
  await add();
  expect(get(0).state).toBe('failed');
  await act(async () => call.current.tryAgain(get(0)));
  expect(get(0)).toMatchObject({ state: 'failed', message: 'No room' });
  await act(async () => call.current.tryAgain(get(0)));
  expect(get(0).state).toBe('uploaded');
  expect(verify).toHaveBeenCalledTimes(1);
});

test('an answer finds its picture after another one has been removed', async () => {
  const answers: ((reply: typeof approved) => void)[] = [];
  verify.mockImplementation(() => new Promise((resolve) => void answers.push(resolve)));
  const { add, get, call } = await start();
  await add();
  await add();
  const [, second] = call.current.pictures;
  await act(async () => call.current.removePicture(get(0)));
  await act(async () => answers.forEach((answer) => answer(approved)));
  expect(call.current.pictures).toHaveLength(1);
  expect(get(0)).toMatchObject({ uri: second?.uri, state: 'uploaded' });
});

test('pictures that were left on their way go on when the page opens', async () => {
  const { call } = await start([{ uri: 'left' }, { uri: 'there', link: 'a link' }]);
  await act(async () => {});
  expect(call.current.pictures).toMatchObject([
    { uri: 'left', state: 'uploaded', link: 'link' },
    { uri: 'there', state: 'uploaded', link: 'a link' },
  ]);
  expect(upload).toHaveBeenCalledTimes(1);
});

test('whoever publishes waits for the pictures, is told why one fails, and sends it anew by the next press', async () => {
  const answers: ((link: string | undefined) => void)[] = [];
  upload.mockImplementation(() => new Promise((resolve) => void answers.push(resolve)));
  const { call } = await start([{ uri: 'slow' }, { uri: 'there', link: 'a link' }]);
  const publish = async (link?: string) => {
    let outcome: unknown;
    await act(async () => {
      void call.current.waitForPictures().then(
        (pictures) => (outcome = pictures),
        (failure: unknown) => (outcome = failure),
      );
    });
    expect(outcome).toBeUndefined();
    await act(async () => answers.at(-1)?.(link));
    return outcome;
  };
  expect(await publish()).toEqual({ message: 'خطا در فرآیند آپلود. لطفاً دوباره تلاش کنید.' });
  expect(await publish('new link')).toEqual([
    { uri: 'slow', link: 'new link' },
    { uri: 'there', link: 'a link' },
  ]);
  const [first, second] = upload.mock.calls.map(([{ uri }]) => uri);
  expect(first).not.toBe(second);
  expect(verify).toHaveBeenCalledTimes(1);
});

test('nothing is published when the wait was ended before the pictures came', async () => {
  verify.mockReturnValue(new Promise(() => {}));
  const { call } = await start([{ uri: 'slow' }]);
  const onEnd = jest.fn();
  await act(async () => void call.current.waitForPictures().catch(onEnd));
  expect(call.current.isWaiting).toBe(true);
  await act(() => call.current.stopWaiting());
  expect(onEnd).toHaveBeenCalledWith(expect.objectContaining({ status: -1 }));
  expect(call.current.isWaiting).toBe(false);
});
