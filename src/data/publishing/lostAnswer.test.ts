import { createOnce } from './lostAnswer';

const lost = { status: 0, message: '' };
const refused = { status: 400, message: 'Too many' };

test.each([
  ['refused', [refused], 'new'],
  ['lost', [lost], 'found'],
  ['lost, then refused', [lost, refused], 'found'],
])('after a try that was %s the next one knows whether to look for it', async (name, failures, outcome) => {
  let canFind = false;
  const find = async () => (canFind ? 'found' : undefined);
  for (const failure of failures) {
    await expect(createOnce({ name, create: () => Promise.reject(failure), find })).rejects.toBe(failure);
  }
  canFind = true;
  expect(await createOnce({ name, create: async () => 'new', find })).toBe(outcome);
});
