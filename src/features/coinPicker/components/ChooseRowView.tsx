import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { MarketKind } from '@/data/coins/marketKind';
import { Text } from '@/ui/text/Text';

import type { ChooseAsset, ChooseTab } from '../models';
import type { ChooseRow } from '../rows';
import { chooseCard } from './chooseCard';
import { ChooseItems } from './ChooseItems';
import { ChooseListError } from './ChooseListError';
import { chooseRow, ChooseRowSkeleton } from './ChooseRowSkeleton';
import { ChooseSectionHeader } from './ChooseSectionHeader';

type Props = {
  row: ChooseRow;
  onPress: (asset: ChooseAsset) => void;
  onSelectTab: (tab: MarketKind) => void;
  onRetry: (tab: ChooseTab) => void;
  isSelected: (asset: ChooseAsset) => boolean;
  isDisabled: (asset: ChooseAsset) => boolean;
};

export const ChooseRowView = ({ row, onPress, onSelectTab, onRetry, isSelected, isDisabled }: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const isPersian = language === 'fa';

  if (row.type === 'header') {
    const onViewAll = row.viewAll ? () => onSelectTab(row.kind) : undefined;
    return <ChooseSectionHeader title={value[`choose_tab_${row.kind}`]} first={row.first} onViewAll={onViewAll} />;
  }
  if (row.type === 'error') return <ChooseListError tab={row.tab} onRetry={() => onRetry(row.tab)} />;
  if (row.type === 'empty') {
    return (
      <Text size={13} style={[styles.empty, { color: color.COLOR_TEXT_200 }]}>
        {value.choose_empty}
      </Text>
    );
  }

  // coins read from the left in both languages
  const isMirrored = isPersian && row.kind !== 'crypto';
  if (row.type === 'skeleton') return <ChooseRowSkeleton isMirrored={isMirrored} />;
  return (
    <View style={[chooseRow.row, isMirrored && chooseRow.mirrored]}>
      {row.assets.map((asset) => (
        <ChooseItems
          key={asset.id}
          asset={asset}
          onPress={onPress}
          selected={isSelected(asset)}
          disabled={isDisabled(asset)}
        />
      ))}
      {row.assets.length === 1 && <View style={[chooseCard.frame, styles.blank]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  blank: { borderColor: 'transparent' },
  empty: { textAlign: 'center', marginVertical: 24 },
});
