import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { queryClient } from '@/data/cache/queryClient';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn } from '@/data/testing/signIn';

import { PreferencesView } from './PreferencesView';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);
jest.mock('@/ui/toast/toast', () => ({ useToast: () => jest.fn() }));

beforeAll(async () => {
  await startBackend();
  await signIn();
});
afterAll(stopBackend);
afterEach(() => queryClient.clear());

const Stack = createNativeStackNavigator();

test.each([
  ['was saved although no answer came', { times: 2, cut: 'after' }, false],
  ['was not saved', { status: 500 }, true],
])('a setting that %s', async (_what, answer, hasFailed) => {
  await render(
    <QueryClientProvider client={queryClient}>
      <LanguageProvider>
        <ThemeProvider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="NotificationSettings" component={PreferencesView} />
            </Stack.Navigator>
          </NavigationContainer>
        </ThemeProvider>
      </LanguageProvider>
    </QueryClientProvider>,
  );
  const getSwitch = () => screen.getByRole('switch', { name: 'هاب' });
  await waitFor(() => expect(getSwitch()).toBeEnabled());
  const path = '/app/api/v1/notifications/preferences';
  await switchBackend('answers', { method: 'PATCH', path, ...answer });
  await fireEvent(getSwitch(), 'valueChange', !getSwitch().props.value);
  await waitFor(() => expect(queryClient.isMutating() + queryClient.isFetching()).toBe(0), { timeout: 5000 });
  await waitFor(() => expect(Boolean(screen.queryByText(/^ذخیره تنظیمات ممکن نشد/))).toBe(hasFailed));
});
