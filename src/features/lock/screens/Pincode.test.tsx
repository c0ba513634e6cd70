import { act, render, screen, userEvent } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { verifyPincode } from '@/core/storage/storage';
import { ThemeProvider } from '@/core/theme/theme';

import { Pincode } from './Pincode';

const mockGoBack = jest.fn();
const mockOnGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ goBack: mockGoBack }),
  useRoute: () => ({ params: { pincodeType: 'SET', onGoBack: mockOnGoBack } }),
}));
jest.mock('@/ui/toast/toast', () => ({ useToast: () => jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const type = async (code: string) => {
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime, delay: 0 });
  for (const digit of code) await user.press(screen.getByRole('button', { name: digit }));
  await act(() => jest.advanceTimersByTime(50));
};

it('stores a PIN typed twice, and closes no other page when the user has left already', async () => {
  const { unmount } = await render(
    <LanguageProvider>
      <ThemeProvider>
        <Pincode />
      </ThemeProvider>
    </LanguageProvider>,
  );
  await type('1234');
  await type('4321');
  expect(verifyPincode('4321')).toBe(false);
  await type('1234');
  expect(verifyPincode('1234')).toBe(true);
  expect(mockOnGoBack).toHaveBeenCalledTimes(1);

  await unmount();
  jest.advanceTimersByTime(1000);
  expect(mockGoBack).not.toHaveBeenCalled();
});
