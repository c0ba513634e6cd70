/*
 * Plays an app that ended while a picture was being chosen: a purpose is stored, the faked phone
 * holds a picture, and a page opens afterwards.
 */
import { act, renderHook } from '@testing-library/react-native';

import { changeOwner } from '@/data/session/owner';
import { findLostPicture } from '@/platform/lostPicture';

import { awaitPicture, rescuePicture, stopAwaitingPicture, useRescuedPicture } from './awaitedPicture';

jest.mock('@/platform/lostPicture', () => ({ findLostPicture: jest.fn() }));

const lost = { uri: 'file:///lost.jpg', mimeType: 'image/jpeg' };
/**
 * Answers a single call; later ones get the bare mock's undefined.
 */
const endApp = () => jest.mocked(findLostPicture).mockResolvedValueOnce(lost);
const take = jest.fn();
/**
 * Opens a page, waits for the rescue, closes it and returns the pictures it was handed.
 */
const open = async (purpose: string) => {
  take.mockClear();
  const { unmount } = await renderHook(() => useRescuedPicture(purpose, take));
  await act(async () => {});
  await unmount();
  return take.mock.calls.flat() as unknown[];
};

test('a picture that was chosen when the phone ended the app waits for the page that had asked, and is handed over once', async () => {
  awaitPicture('topic 1');
  endApp();
  await rescuePicture();
  // A page with another purpose must neither take the picture nor clear it.
  expect(await open('profile')).toEqual([]);
  expect(await open('topic 1')).toEqual([lost]);
  expect(await open('topic 1')).toEqual([]);
});

test.each([
  ['for the next user', () => changeOwner()],
  ['when the app had lived to see it', async () => stopAwaitingPicture()],
])('there is none %s', async (_when, change) => {
  awaitPicture('profile');
  await change();
  endApp();
  expect(await open('profile')).toEqual([]);
  // The queued answer was not asked for and would be left for the next case.
  jest.mocked(findLostPicture).mockReset();
});
