import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { HubCard } from './HubCard';

test.each([
  { title: 'Gold or Tether?', excerpt: 'I would wait', likes: 3, heard: 'I would wait، پسند ۳' },
  { title: '', excerpt: 'I would wait', likes: 3, heard: 'پسند ۳' },
])('a card is read out with its words and counts, each once (%o)', async ({ heard, ...row }) => {
  const label = row.title || row.excerpt;
  await render(
    <LanguageProvider>
      <HubCard label={label} row={row} onPress={() => {}}>
        <Text>drawn</Text>
      </HubCard>
    </LanguageProvider>,
    { wrapper: ThemeProvider },
  );
  expect(screen.getByRole('button', { name: label })).toHaveAccessibilityValue({ text: heard });
});
