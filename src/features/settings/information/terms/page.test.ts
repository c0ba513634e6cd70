import { darkPalette } from '@/core/theme/palettes';

import { buildTermsPage } from './page';

it("draws the terms in the user's language, colours and text size", () => {
  const page = buildTermsPage('fa', darkPalette, 1.5);
  expect(page).toContain('<html lang="fa" dir="rtl">');
  expect(page).toContain('font: 21px/39px');
  expect(page).toContain(`background: ${darkPalette.COLOR_SURFACE_100};`);
  expect(buildTermsPage('en', darkPalette, 1)).toContain('<h4>Privacy policy</h4>');
});
