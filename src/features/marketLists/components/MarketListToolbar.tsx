import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet';

import { getChoices, getSelectedOptionLabel } from '../choices';
import { getFieldValue, setFieldValue, setSort } from '../listState';
import type { MarketListConfig, MarketListState } from '../models';
import { getField } from '../parseConfig';
import { getSortLabel } from '../sorts';
import type { ChangeMarketList } from '../useMarketListState';
import { AdvancedFilterButton } from './AdvancedFilterButton';
import { ChoiceTrigger } from './ChoiceTrigger';

type Props = {
  config: MarketListConfig;
  state: MarketListState;
  onChange: ChangeMarketList;
  onPressAdvanced: () => void;
};

type Choice = { type: 'sort' } | { type: 'field'; field: string };

/** The controls that the list offers: its order, choices such as the period, and the way to the other filters. */
export const MarketListToolbar = ({ config, state, onChange, onPressAdvanced }: Props) => {
  const { language, value } = useTranlator();
  const direction = useDirection();
  const [open, setOpen] = useState<Choice>();
  if (!config.toolbar.length) return null;

  const getTitle = (choice: Choice) =>
    choice.type === 'sort' ? value.market_list_sort_title : getLocalizedLabel(getField(config, choice.field), language);

  const getShown = (choice: Choice) =>
    choice.type === 'sort'
      ? getSortLabel(config, state, language)
      : getSelectedOptionLabel(config, state, choice.field, language);

  const getOptions = (choice: Choice) => {
    const field = choice.type === 'field' ? getField(config, choice.field) : undefined;
    return getChoices(field?.type === 'select' ? field.options : config.sort_options, language);
  };

  const getSelected = (choice: Choice) => {
    const selected = choice.type === 'sort' ? state.sort : getFieldValue(config, state, choice.field);
    return typeof selected === 'string' ? selected : undefined;
  };

  const choose = (choice: Choice, key: string) =>
    onChange((current) =>
      choice.type === 'sort' ? setSort(current, key) : setFieldValue(config, current, choice.field, key),
    );

  return (
    <View testID="market-list-toolbar" style={[styles.toolbar, direction.row]}>
      {config.toolbar.map((item) =>
        item.type === 'advanced' ? (
          <AdvancedFilterButton key="advanced" config={config} state={state} onPress={onPressAdvanced} />
        ) : (
          <ChoiceTrigger
            isTight
            key={item.type === 'field' ? `field:${item.field}` : item.type}
            title={getTitle(item)}
            shown={getShown(item)}
            onPress={() => setOpen(item)}
            style={styles.choice}
          />
        ),
      )}
      {open && (
        <ChoiceSheet
          visible
          title={getTitle(open)}
          options={getOptions(open)}
          selectedKey={getSelected(open)}
          onSelect={(key) => choose(open, key)}
          onClose={() => setOpen(undefined)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  toolbar: { gap: 8, paddingHorizontal: 20, paddingVertical: 10 },
  choice: { flexGrow: 1, flexShrink: 1 },
});
