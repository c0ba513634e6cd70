import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { RetryLine } from '@/ui/states/RetryLine';

import type { TransactionType } from '../models';
import { getPortfolioTexts } from '../texts';
import type { usePriceFields } from '../usePriceFields';
import { Field } from './Field';
import { TransactionPriceInput } from './TransactionPriceInput';

type Props = ReturnType<typeof usePriceFields> & { type: TransactionType };

/** What was paid. Nothing is asked before it is known in which currency people reckon the asset. */
export const PriceFields = ({ type, price, rate, isAssetKnown, isFetching, hasFailed, asksForRate, retry }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const texts = getPortfolioTexts(language);
  const title = type === 'buy' ? value.buy_price : value.sell_price;
  const rateTitle = texts.dollarRate(type === 'buy' ? value.buy : value.sell);
  const isIncomplete = !price.text || (asksForRate && !rate.text);

  if (!isAssetKnown) {
    return (
      <Field caption={title}>
        <View style={[styles.box, { borderColor: color.COLOR_BORDER_200 }]}>
          {isFetching ? (
            <LogoLoader size={20} accessibilityLabel={value.loading_text} />
          ) : (
            <RetryLine message={texts.priceFailed} disabled={false} onPress={retry} />
          )}
        </View>
      </Field>
    );
  }
  return (
    <>
      <View style={[styles.prices, direction.row]}>
        <Field half caption={title}>
          <TransactionPriceInput
            type={price.isToman ? 'toman' : 'price'}
            accessibilityLabel={`${title}, ${price.isToman ? value.toman : value.usd}`}
            initialValue={price.text}
            onTextChange={price.onTextChange}
            pending={isFetching}
          />
        </Field>
        {asksForRate && (
          <Field half caption={rateTitle}>
            <TransactionPriceInput
              type="toman"
              accessibilityLabel={rateTitle}
              initialValue={rate.text}
              onTextChange={rate.onTextChange}
              pending={isFetching}
            />
          </Field>
        )}
      </View>
      {hasFailed && isIncomplete && <RetryLine message={texts.priceFailed} disabled={isFetching} onPress={retry} />}
    </>
  );
};

const styles = StyleSheet.create({
  prices: { gap: 12 },
  box: { height: 50, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 8 },
});
