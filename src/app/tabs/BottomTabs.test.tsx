/*
 * Mounts the tab host three times within one module lifetime and checks which tab opens the second
 * and the third time. The tab table, the bar, the banner query and the push hook are replaced,
 * which leaves the memory of the front tab under test. The stored language picks the tab set of
 * each mount.
 */
import { NavigationContainer, useRoute } from '@react-navigation/native';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text as MockText } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { ThemeProvider } from '@/core/theme/theme';

import { BottomTabs } from './BottomTabs';

jest.mock('../push/usePushMessages', () => ({ usePushMessages: () => {} }));
jest.mock('./CustomTabBar', () => ({
  CustomTabBar: ({ navigation }: { navigation: { navigate: (name: string) => void } }) => (
    <MockText onPress={() => navigation.navigate('Hub')}>open the hub</MockText>
  ),
}));
jest.mock('@/features/promotion', () => ({ useStickyBannerQuery: () => ({}) }));
/**
 * jest.mock factories are hoisted above the imports and may refer only to outer names that begin
 * with mock, in any case; hence MockPage and MockText.
 */
const MockPage = () => <MockText>{`page ${useRoute().name}`}</MockText>;
// Both languages have Home, but Hub belongs to fa alone, so a remembered Hub cannot be opened in
// en.
jest.mock('./tabTable', () => ({
  getTabs: (language: string) =>
    ['Home', language === 'fa' ? 'Hub' : 'Search'].map((name) => ({ name, component: MockPage })),
}));

const open = (language: string) => {
  storage.set('ASYNC_CHOOSED_LANGUAGE', language);
  return render(
    <NavigationContainer>
      <LanguageProvider>
        <ThemeProvider>
          <BottomTabs />
        </ThemeProvider>
      </LanguageProvider>
    </NavigationContainer>,
  );
};

test('tabs that begin anew keep the one in front, unless the language has none such', async () => {
  const { unmount } = await open('fa');
  await userEvent.press(screen.getByText('open the hub'));
  await unmount();
  const again = await open('fa');
  expect(screen.getByText('page Hub')).toBeTruthy();
  await again.unmount();
  await open('en');
  expect(screen.getByText('page Home')).toBeTruthy();
});
