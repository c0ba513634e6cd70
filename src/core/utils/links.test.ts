import { Linking } from 'react-native';

import { openUniversalUrl } from './links';

test('tells whether an address could be opened, and never fails', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await expect(openUniversalUrl('https://example.com')).resolves.toBe(true);
  await expect(openUniversalUrl(' ')).resolves.toBe(false);
  await expect(openUniversalUrl(undefined)).resolves.toBe(false);
  expect(open).toHaveBeenCalledTimes(1);
  open.mockRejectedValue(new Error('no app for it'));
  await expect(openUniversalUrl('unknown://')).resolves.toBe(false);
});
