import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useSharedValue } from 'react-native-reanimated';

import { ThemeProvider } from '@/core/theme/theme';

import { AppSwitch } from './AppSwitch';
import { SegmentBtn, type SegmentItem } from './SegmentBtn';

const isOn = () => screen.getByRole('switch').props.value as boolean;

test('a switch shows a flip at once and settles on its value when saving has ended', async () => {
  const onValueChange = jest.fn();
  const view = (disabled: boolean) => <AppSwitch value={false} disabled={disabled} onValueChange={onValueChange} />;
  await render(view(false), { wrapper: ThemeProvider });
  await fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expect(onValueChange).toHaveBeenCalledWith(true);
  expect(isOn()).toBe(true);
  await screen.rerender(view(true));
  expect(isOn()).toBe(true);
  await screen.rerender(view(false));
  expect(isOn()).toBe(false);
});

test('a segment can be chosen unless it, or the whole control, is out of use', async () => {
  const onChange = jest.fn();
  const buttons: SegmentItem[] = [
    { id: 7, label: 'usd' },
    { id: 8, label: 'toman' },
    { id: 9, label: 'unit', disabled: true },
  ];
  const Segments = ({ disable = false, type = '' }) => (
    <SegmentBtn
      buttons={buttons}
      width={150}
      height={40}
      disable={disable}
      type={type}
      currentIndex={useSharedValue(0)}
      onChange={onChange}
    />
  );
  await render(<Segments />, { wrapper: ThemeProvider });
  await userEvent.press(screen.getByRole('button', { name: 'usd' }));
  expect(onChange).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('button', { name: 'toman' }));
  await userEvent.press(screen.getByRole('button', { name: 'unit' }));
  expect(screen.getByRole('button', { name: 'toman', selected: true })).toBeTruthy();
  await screen.rerender(<Segments disable />);
  await userEvent.press(screen.getByRole('button', { name: 'usd' }));
  await screen.rerender(<Segments type="edit" />);
  await userEvent.press(screen.getByRole('button', { name: 'usd' }));
  expect(onChange.mock.calls).toEqual([[1]]);
});
