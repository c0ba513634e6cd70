import { Linking } from 'react-native';

import { openContact, openUniversalUrl } from './links';

test('opens web pages only, numbers and e-mail where people can be reached, and never fails', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const opened = async (urls: unknown[], by: typeof openUniversalUrl) => {
    const results = await Promise.all(urls.map(by));
    return urls.filter((_url, index) => results[index]);
  };
  const [page, call, mail] = [' HTTPS://example.com', 'tel:021', 'mailto:a@b.example'];
  const others = ['intent://x', 'javascript:alert(1)', 'file:///etc', 'example.com', ' ', undefined];
  expect(await opened([page, call, mail, ...others], openUniversalUrl)).toEqual([page]);
  expect(await opened([page, call, mail, ...others], openContact)).toEqual([page, call, mail]);
  expect(open).toHaveBeenCalledTimes(4);
  open.mockRejectedValue(new Error('no app for it'));
  await expect(openUniversalUrl(page)).resolves.toBe(false);
});
