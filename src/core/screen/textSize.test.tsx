import { render } from '@testing-library/react-native';

import { storage } from '@/core/storage/storage';

import { TextProvider, useText } from './textSize';

test.each([
  ['', 1],
  ['1.2', 1.2],
  ['0', 1],
  ['-2', 1],
  ['large', 1],
])('a stored ratio of "%s" draws texts %s times as large', async (stored, ratio) => {
  storage.set('ratio', stored);
  const seen = jest.fn();
  const Reader = () => {
    seen(useText().ratio);
    return null;
  };
  await render(
    <TextProvider>
      <Reader />
    </TextProvider>,
  );
  expect(seen).toHaveBeenLastCalledWith(ratio);
});
