import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { defaultFormatters as formatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import type { NetworkFeeModel } from '../models';
import { MISSING } from '../summaryTexts';

const BITCOIN = 1;

/** What a transfer on a network costs. */
export const NetworkFeeRow = ({ network }: { network: NetworkFeeModel }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const isPersian = language === 'fa';
  const direction = useDirection();
  const { fee, gas_price: gasPrice } = network;
  const small = { color: color.COLOR_TEXT_200 };
  return (
    <ReadAsOne style={[styles.row, direction.row, { borderBottomColor: color.COLOR_BORDER_200 }]}>
      <CoinLogo size={32} logo={network.logo} coinColor={color.COLOR_BORDER_200} />
      <View style={styles.names}>
        <Text size={13} weight="600" numberOfLines={1} style={[direction.align, { color: color.COLOR_TEXT_500 }]}>
          {getLocalizedLabel(network, language)}
        </Text>
        {isPersian && network.fa_network ? (
          <Text size={10} numberOfLines={1} style={[direction.align, small]}>
            {network.fa_network}
          </Text>
        ) : null}
      </View>
      <View style={{ alignItems: isPersian ? 'flex-start' : 'flex-end' }}>
        <Text size={15} weight="600" style={{ color: color.COLOR_TEXT_500 }}>
          {fee === undefined ? MISSING : formatters.usd.toPlainString(fee)}
        </Text>
        {gasPrice !== undefined && gasPrice > 0 && (
          <Text size={10} style={[small, { writingDirection: 'ltr' }]}>
            {`${formatters.number.toPlainString(gasPrice)} ${network.id === BITCOIN ? 'sat/vB' : 'Gwei'}`}
          </Text>
        )}
      </View>
    </ReadAsOne>
  );
};

const styles = StyleSheet.create({
  row: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  names: { flex: 1, gap: 4 },
});
