import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { DatePicker } from './DatePicker';

const wrapper = ({ children }: { children: ReactNode }) => (
  <LanguageProvider>
    <ThemeProvider>{children}</ThemeProvider>
  </LanguageProvider>
);

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 4, 1, 12) })); // 12 Ordibehesht 1403
afterEach(() => jest.useRealTimers());

const type = async (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);

test('reports the day that stands in the fields, and that they name none', async () => {
  const [onChangeDate, onInvalidDate] = [jest.fn(), jest.fn()];
  await render(
    <DatePicker disableFutureDate currentDate="1402/11/30" onChangeDate={onChangeDate} onInvalidDate={onInvalidDate} />,
    { wrapper },
  );
  expect(onChangeDate).toHaveBeenLastCalledWith('1402/11/30');

  await type('ماه', '۱۲'); // Esfand 1402 has 29 days
  expect(screen.getByLabelText('ماه').props.value).toBe('12');
  expect(onInvalidDate).toHaveBeenCalledTimes(1);
  expect(screen.getByText('مقدار وارد شده معتبر نمی‌باشد')).toBeTruthy();

  await type('سال', '1403');
  expect(screen.getByText('تاریخ نباید بعد از امروز باشد')).toBeTruthy();
  expect(onChangeDate).toHaveBeenCalledTimes(1);

  await type('ماه', '2');
  await type('روز', '12');
  expect(onChangeDate).toHaveBeenLastCalledWith('1403/2/12');
});

test('takes over the day that is confirmed in the calendar', async () => {
  const onChangeDate = jest.fn();
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await render(<DatePicker onChangeDate={onChangeDate} />, { wrapper });
  await user.press(screen.getByLabelText('انتخاب تاریخ'));
  await user.press(screen.getByLabelText('ماه قبل'));
  await user.press(screen.getByText('۹'));
  await user.press(screen.getByRole('button', { name: 'تأیید' }));
  expect(onChangeDate).toHaveBeenLastCalledWith('1403/01/09');
  expect(screen.queryByText('تاریخ خرید')).toBeNull();
});
