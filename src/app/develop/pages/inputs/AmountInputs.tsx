/*
 * Puts the amount and price inputs of the portfolio and of forms side by side, tied together by
 * local state. The unit and amount are shared by the segmented input and the holding below it,
 * while one price feeds two transaction inputs. The text after "sent" shows the exact string the
 * input reports.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useTheme } from '@/core/theme/theme';
import { PortfoTotalCoinValue } from '@/features/portfolio/components/PortfoTotalCoinValue';
import { TransactionPriceInput } from '@/features/portfolio/components/TransactionPriceInput';
import { FormPriceInput } from '@/ui/inputs/FormPriceInput';
import { SegmentInput } from '@/ui/inputs/SegmentInput';
import { Text } from '@/ui/text/Text';

import { Section } from './Section';

/**
 * A single holding of 0.15 whose asset_id 1 equals the id of the coin passed to
 * PortfoTotalCoinValue, so there is something to find. The amount is text, while both values are
 * numbers.
 */
const portfolio = { assets: [{ asset_id: 1, value_usd: 9000.5, value_irt: 5.4e8, amount: '0.15' }] };

export const AmountInputs = () => {
  const { color } = useTheme();
  const currentIndex = useSharedValue(0);
  // Chosen by the segmented input and passed on as indexSegmentAmount, so the holding follows the
  // selected unit.
  const [unit, setUnit] = useState(0);
  // Raw text without group separators, with a fraction. It is replaced both by typing and by
  // selecting the holding.
  const [amount, setAmount] = useState('1234567.5');
  // Empty at first, which makes the first price input pending; any text ends that, even "0",
  // because the test is for an empty string. Both inputs write here, so typing in one hands a new
  // initialValue to the other.
  const [price, setPrice] = useState('');
  const [formPrice, setFormPrice] = useState('1500');
  // Ids are the positions 0, 1 and 2, so the number given to setUnit means the same as slot or as
  // id.
  const segments = ['دلار', 'تومان', 'واحد'].map((label, id) => ({ id, label }));
  return (
    <Section title="Amounts">
      <SegmentInput
        accessibilityLabel="amount"
        value={amount}
        onTextChange={setAmount}
        maxLength={15}
        keyText="first"
        segmentArray={segments}
        selectedIndex={unit}
        currentIndex={currentIndex}
        setIsChanges={setUnit}
      />
      <Text size={12} style={{ color: color.COLOR_TEXT_200 }}>
        sent: {amount}
      </Text>
      <PortfoTotalCoinValue
        portfolio={portfolio}
        coin={{ id: 1, symbol: 'BTC' }}
        indexSegmentAmount={unit}
        onSelect={setAmount}
      />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <View style={{ flex: 1 }}>
          <TransactionPriceInput
            pending={!price}
            type="price"
            accessibilityLabel="price"
            initialValue={price}
            onTextChange={setPrice}
          />
        </View>
        <View style={{ flex: 1 }}>
          <TransactionPriceInput type="toman" placeholder="0" initialValue={price} onTextChange={setPrice} />
        </View>
      </View>
      <FormPriceInput showCurrency value={formPrice} initialValueToman={97000000} onChangeText={setFormPrice} />
    </Section>
  );
};
