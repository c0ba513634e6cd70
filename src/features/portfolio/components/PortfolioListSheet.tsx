/*
 * Lists the user's portfolios in a half-height sheet, marks the one on show and reports the one
 * that is tapped. The data comes from a query that is asked for again when the sheet mounts, while
 * rows already known stay visible. A loader takes the whole space if a fetch runs with nothing to
 * show, and an empty result offers a retry. The parent keeps the choice and handles creation.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Icons } from '@/ui/icons/Icons';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { ListSheet } from '@/ui/sheets/ListSheet';
import { Empty } from '@/ui/states/Empty';
import { usePullRefresh } from '@/ui/states/usePullRefresh';
import { Text } from '@/ui/text/Text';

import type { PortfoListModel } from '../models';
import { usePortfolioListQuery } from '../queries';

type RowProps = { item: PortfoListModel; selected: boolean; onPress: () => void };

/**
 * Selection shows in the text, border and background colours and in a tick, and is also given to
 * the pressable through selectedState, so it does not rest on colour alone.
 */
const PortfolioSelectionRow = ({ item, selected, onPress }: RowProps) => {
  const { color } = useTheme();
  const direction = useDirection();
  const ink = selected ? color.COLOR_PRIMARY : color.COLOR_TEXT_300;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={item.name}
      {...selectedState(selected)}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        {
          ...direction.row,
          backgroundColor: selected ? color.COLOR_SURFACE_100 : color.COLOR_SURFACE_200,
          borderColor: selected ? color.COLOR_PRIMARY : color.COLOR_SURFACE_200,
          opacity: pressed ? 0.65 : 1,
        },
      ]}
    >
      <Text numberOfLines={1} style={[styles.name, { color: ink, ...direction.align }]}>
        {item.name}
      </Text>
      {selected && <Icons.Selected width={20} height={20} stroke={ink} />}
    </Pressable>
  );
};

type Props = {
  currentId?: string;
  onChoose: (portfolio: PortfoListModel) => void;
  /** Called when the sheet has closed. */
  onCreate: () => void;
  onClosed: () => void;
};

/** The user's portfolios: one of them is shown, and another can be added. */
export const PortfolioListSheet = ({ currentId, onChoose, onCreate, onClosed }: Props) => {
  const { value } = useTranlator();
  // Until data arrives the list counts as empty, so isFetching with an empty list means there is
  // nothing to show yet. A refetch over existing rows does not bring the loader back.
  const { data = [], isFetching, refetch } = usePortfolioListQuery();
  // With cancelRefetch false a request that is already running is joined, not cancelled and
  // started anew, so a pull or retry during the opening fetch sends no second one.
  const refresh = () => refetch({ cancelRefetch: false });
  const pull = usePullRefresh(refresh);
  // void discards the promise, because React expects an effect to return a cleanup function or
  // nothing.
  useEffect(() => void refetch({ cancelRefetch: false }), [refetch]);

  return (
    <ListSheet
      title={value.portfolios_list}
      height="50%"
      create={{ title: value.addportfolio, onPress: onCreate }}
      onClosed={onClosed}
    >
      {(close) =>
        isFetching && !data.length ? (
          <View style={styles.loading}>
            <LogoLoader size={36} accessibilityLabel={value.loading_text} />
          </View>
        ) : (
          <BottomSheetFlatList
            data={data}
            keyExtractor={({ id }: PortfoListModel) => id}
            renderItem={({ item }: { item: PortfoListModel }) => (
              <PortfolioSelectionRow
                item={item}
                selected={item.id === currentId}
                onPress={() => {
                  // Tapping the row that is already selected reports it as well, so onChoose must
                  // accept the current portfolio.
                  onChoose(item);
                  close();
                }}
              />
            )}
            ListEmptyComponent={<Empty tryAgain={() => void refresh()} />}
            refreshing={pull.refreshing}
            onRefresh={() => void pull.onRefresh()}
            style={styles.list}
          />
        )
      }
    </ListSheet>
  );
};

/**
 * Each row has a border of width 1, drawn in the background's colour while unselected, so that
 * selecting a row does not shift its content.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  list: { flex: 1 },
  row: {
    height: 44,
    marginBottom: 8,
    paddingHorizontal: 12,
    gap: 12,
    borderWidth: 1,
    borderRadius: 8,
    alignItems: 'center',
  },
  name: { flex: 1 },
});
