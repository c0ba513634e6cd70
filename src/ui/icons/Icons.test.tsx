/*
 * Draws each entry of `Icons` inside `ThemeProvider`, which themed drawings need, and expects at
 * least one native shape.
 */
import { render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '@/core/theme/theme';

import { Icons } from './Icons';

test.each(Object.entries(Icons))('%s draws', async (_name, Drawing) => {
  await render(<Drawing width={20} height={20} />, { wrapper: ThemeProvider });
  expect(JSON.stringify(screen.toJSON())).toMatch(/RNSVG(Path|Circle|Rect)/);
});
