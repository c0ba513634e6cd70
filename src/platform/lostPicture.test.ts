import { getPendingResultAsync } from 'expo-image-picker';

import { findLostPicture } from './lostPicture.android';

const mockFiles: object[] = [];
jest.mock('expo-file-system', () => {
  class File {
    size = 0;
  }
  class Directory {
    exists = true;
    list = () => mockFiles.map((file) => Object.assign(new File(), file));
  }
  return { File, Directory, Paths: {} };
});
jest.mock('expo-image-picker', () => ({ getPendingResultAsync: jest.fn() }));

const asked = 1000;
const former = { uri: 'former', size: 5, lastModified: asked - 1 };
const empty = { uri: 'empty', size: 0, lastModified: asked + 1 };
const taken = { uri: 'taken', size: 5, lastModified: asked + 1 };

test.each([
  ['the picker knows it', { assets: [{ uri: 'chosen' }] }, [taken], 'chosen'],
  ['only the camera has left it', null, [former, empty, taken], 'taken'],
  ['none was taken', null, [former, empty], undefined],
  ['the picker failed', { code: 'ERR', message: '' }, [], undefined],
])('after Android has ended the app: %s', async (_what, pending, files, uri) => {
  jest.mocked(getPendingResultAsync).mockResolvedValue(pending as never);
  mockFiles.splice(0, Infinity, ...files);
  expect((await findLostPicture(asked))?.uri).toBe(uri);
});
