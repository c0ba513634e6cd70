import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { makeMutable } from 'react-native-reanimated';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { GlobalPriceInput } from './GlobalPriceInput';
import { SegmentInput } from './SegmentInput';

const mockToast = jest.fn();
jest.mock('../toast/toast', () => ({ useToast: () => mockToast }));

const field = () => screen.getByLabelText('amount');
const edit = async (text: string) => fireEvent.changeText(field(), text);
const select = async (start: number, end = start) =>
  fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start, end } } });

type AmountProps = { typeValue?: 'usd' | 'toman'; accepts?: (text: string) => boolean; onSent: (text: string) => void };

const Amount = ({ typeValue = 'usd', accepts = () => true, onSent }: AmountProps) => {
  const [value, setValue] = useState('');
  return (
    <GlobalPriceInput
      accessibilityLabel="amount"
      typeValue={typeValue}
      value={value}
      onChangeText={(text) => {
        onSent(text);
        if (accepts(text)) setValue(text);
      }}
    />
  );
};

test.each([
  ['groups', 'usd', ['1', '12', '123', '1234'], '1,234', '1234'],
  ['takes a typed comma for the point', 'usd', ['1234', '1,234,'], '1234.', '1234.'],
  ['goes on after the point', 'usd', ['1234', '1,234,', '1234.5'], '1,234.5', '1234.5'],
  ['keeps the commas of a pasted amount for grouping', 'usd', ['1,234,567'], '1,234,567', '1234567'],
  ['shows Persian digits for Toman', 'toman', ['۱۲۳۴', '۱,۲۳۴٥'], '۱۲,۳۴۵', '12345'],
  ['empties', 'usd', ['1', ''], '', ''],
] as const)('the amount field %s', async (_name, typeValue, edits, shown, sent) => {
  const onSent = jest.fn();
  await render(<Amount typeValue={typeValue} onSent={onSent} />, { wrapper: ThemeProvider });
  for (const text of edits) await edit(text);
  expect(field().props.value).toBe(shown);
  expect(onSent).toHaveBeenLastCalledWith(sent);
});

test('an edit that the caller does not take is not shown, and the cursor stays', async () => {
  await render(<Amount accepts={(text) => text.length <= 4} onSent={jest.fn()} />, { wrapper: ThemeProvider });
  await edit('1234');
  await select(3);
  await edit('1,2934');
  expect(field().props).toMatchObject({ value: '1,234', selection: { start: 3, end: 3 } });
});

/** As phones tell it: the text, then where the cursor stands in it, before either is drawn. */
const editOnPhone = (text: string, place: number) =>
  act(async () => {
    const { onChangeText, onSelectionChange } = field().props;
    onChangeText(text);
    onSelectionChange({ nativeEvent: { selection: { start: place, end: place } } });
  });

test('a digit typed in the middle of a number has the cursor behind it', async () => {
  await render(<Amount onSent={jest.fn()} />, { wrapper: ThemeProvider });
  await edit('123456');
  await select(3);
  await editOnPhone('1237,456', 4);
  expect(field().props).toMatchObject({ value: '1,237,456', selection: { start: 5, end: 5 } });
});

test('what is refused leaves selected what was, and the next key takes its place', async () => {
  await render(<Amount onSent={jest.fn()} />, { wrapper: ThemeProvider });
  await edit('1234');
  await select(0, 5);
  await editOnPhone('−', 1);
  expect(field().props).toMatchObject({ value: '1,234', selection: { start: 0, end: 5 } });
  await editOnPhone('5', 1);
  expect(field().props.value).toBe('5');
});

const App = ({ children }: { children: ReactNode }) => (
  <LanguageProvider>
    <ThemeProvider>{children}</ThemeProvider>
  </LanguageProvider>
);

test.each([
  ['485,000,000 ریال', /485,000,000 ریال.*به دلار/],
  ['1.23456789012345678', /بیش از اندازه/],
])('%s is refused with a reason', async (text, reason) => {
  const onSent = jest.fn();
  await render(
    <GlobalPriceInput accessibilityLabel="amount" typeValue="usd" value="12" maxLength={15} onChangeText={onSent} />,
    { wrapper: App },
  );
  await edit(text);
  expect(mockToast).toHaveBeenLastCalledWith({ type: 'warning', message: expect.stringMatching(reason) });
  expect(field().props.value).toBe('12');
  expect(onSent).not.toHaveBeenCalled();
});

const view = (value: string) => <GlobalPriceInput accessibilityLabel="amount" typeValue="usd" value={value} />;

test('a value that is no number changes nothing', async () => {
  await render(view('1500'), { wrapper: ThemeProvider });
  await screen.rerender(view('abc'));
  expect(field().props.value).toBe('1,500');
  await screen.rerender(view(''));
  expect(field().props.value).toBe('');
});

test('a figure that moves with the prices is selected anew, but not below a cursor that was put into it', async () => {
  await render(view('1500'), { wrapper: ThemeProvider });
  await select(0, 5);
  await screen.rerender(view('1600'));
  expect(field().props).toMatchObject({ value: '1,600', selection: { start: 0, end: 5 } });
  await select(5);
  await screen.rerender(view('1700'));
  expect(field().props.value).toBe('1,700');
  expect(field().props.selection).toBeUndefined();
});

it('shows the unit that counts, wherever its segment stands, also when a sent form goes back to dollars', async () => {
  const slot = makeMutable(0);
  const form = (unit: number) => (
    <SegmentInput
      keyText="amount"
      onTextChange={() => {}}
      segmentArray={[
        { id: 1, label: 'Toman' },
        { id: 0, label: 'USD' },
      ]}
      selectedIndex={unit}
      currentIndex={slot}
      setIsChanges={() => {}}
    />
  );
  const { rerender } = await render(form(1), { wrapper: App });
  expect(slot.get()).toBe(0);
  await rerender(form(0));
  expect(slot.get()).toBe(1);
  // this form takes no change
  await fireEvent.press(screen.getByRole('button', { name: 'Toman' }));
  expect(slot.get()).toBe(1);
});
