/*
 * Renders the picture against a faked `fetch` and checks that only a record with a `layers` array
 * gets drawn.
 */
import { act, render, screen } from '@testing-library/react-native';

import { LottieImage } from './LottieImage';

jest.mock('@/platform/Lottie', () => ({ Lottie: 'Lottie' }));

test.each([
  ['an animation', async () => Response.json({ v: '5.5.7', layers: [] }), true],
  ['any other record', async () => Response.json({ error: 'not found' }, { status: 404 }), false],
  ['a page instead of JSON', async () => new Response('<html>'), false],
  ['no connection', async () => Promise.reject(new Error('offline')), false],
])('with %s', async (_name, reply, drawn) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(reply);
  await render(<LottieImage icon_url="https://a.test/icon.json" />);
  // Lets the reply, its parsing and the state change settle before the tree is read.
  await act(async () => {});
  expect(screen.toJSON() !== null).toBe(drawn);
});
