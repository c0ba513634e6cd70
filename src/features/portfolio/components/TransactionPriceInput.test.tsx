import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '@/core/theme/theme';

import { TransactionPriceInput } from './TransactionPriceInput';

const field = () => screen.getByLabelText('amount');
const edit = async (text: string) => fireEvent.changeText(field(), text);

test('a price takes no second point', async () => {
  const onTextChange = jest.fn();
  await render(
    <TransactionPriceInput type="price" accessibilityLabel="amount" initialValue="1.5" onTextChange={onTextChange} />,
    { wrapper: ThemeProvider },
  );
  await edit('1.5.');
  expect(onTextChange).not.toHaveBeenCalled();
  await edit('۱٫۵۲');
  expect(onTextChange).toHaveBeenCalledWith('1.52', 'price');
});

test('the backspace passes the grouping of a price', async () => {
  await render(
    <TransactionPriceInput type="price" accessibilityLabel="amount" initialValue="1,234" onTextChange={() => {}} />,
    {
      wrapper: ThemeProvider,
    },
  );
  await fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start: 2, end: 2 } } });
  await edit('1234');
  expect(field().props.selection).toEqual({ start: 1, end: 1 });
});

test('a proposed price that comes late is selected, so that typing replaces it', async () => {
  const price = (text: string) => (
    <TransactionPriceInput accessibilityLabel="amount" type="price" initialValue={text} onTextChange={jest.fn()} />
  );
  await render(price(''), { wrapper: ThemeProvider });
  await fireEvent(field(), 'focus');
  await screen.rerender(price('68,277'));
  expect(field().props.selection).toEqual({ start: 0, end: 6 });
  await fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start: 6, end: 6 } } });
  expect(field().props.selection).toBeUndefined();
});
