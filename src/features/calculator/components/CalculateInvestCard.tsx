/*
 * Passes its whole input to useInvestmentReturn and shows the outcome as rows: the money spent and
 * today's worth with its gain or loss, in dollars and, for Persian, also in Toman. When there is
 * nothing to show, a line above the rows says why.
 */
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { getCalculatorTexts } from '../texts';
import { type InvestmentInput, useInvestmentReturn } from '../useInvestmentReturn';
import { BoardGroup } from './BoardGroup';
import { CalculateBoard } from './CalculateBoard';
import { MissingPrices } from './MissingPrices';

/** What an investment has become. */
export const CalculateInvestCard = (input: InvestmentInput) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  const texts = getCalculatorTexts(language);
  // Without a result the rows stay and get null, which they draw as a dash. A result of zeros is
  // still an object, so its zeros are shown.
  const { result, isFetching, hasFailed, retry } = useInvestmentReturn(input);
  const isPersian = language === 'fa';
  // MissingPrices needs three things: a picked asset, no result and no request under way.
  // Otherwise it would flash up during each load. The retry is passed on only after a failure,
  // since it also decides which message is shown.
  return (
    <View style={styles.card}>
      <Text
        size={16}
        weight="bold"
        accessibilityRole="header"
        style={{ color: color.COLOR_TEXT_400, ...direction.align }}
      >
        {texts.returnTitle}
      </Text>
      {input.firstCoin && !result && !isFetching && <MissingPrices onRetry={hasFailed ? retry : undefined} />}
      <BoardGroup>
        <CalculateBoard title={texts.invested} price={result && result.amount} currency pending={isFetching} />
        <CalculateBoard
          title={texts.usdValue}
          price={result && result.usd}
          percentage={result?.pnl_usd}
          currency
          pending={isFetching}
        />
        {isPersian && (
          <CalculateBoard
            title={texts.tomanValue}
            price={result && result.irt}
            percentage={result?.pnl_irt}
            farsiNum
            pending={isFetching}
          />
        )}
      </BoardGroup>
    </View>
  );
};

const styles = StyleSheet.create({ card: { gap: 12, marginTop: 18 } });
