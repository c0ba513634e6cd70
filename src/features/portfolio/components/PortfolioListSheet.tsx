import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Icons } from '@/ui/icons/Icons';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { SheetActions } from '@/ui/sheets/SheetActions';
import { SheetHeader } from '@/ui/sheets/SheetHeader';
import { type SheetHandle, SheetModal } from '@/ui/sheets/SheetModal';
import { useSheetBottomPadding } from '@/ui/sheets/useSheetBottomPadding';
import { Empty } from '@/ui/states/Empty';
import { usePullRefresh } from '@/ui/states/usePullRefresh';
import { Text } from '@/ui/text/Text';

import type { PortfoListModel } from '../models';
import { usePortfolioListQuery } from '../queries';

type RowProps = { item: PortfoListModel; selected: boolean; onPress: () => void };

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
  onChoose: (portfolioId: string) => void;
  /** Called when the sheet has closed. */
  onCreate: () => void;
  onClosed: () => void;
};

/** The user's portfolios: one of them is shown, and another can be added. */
export const PortfolioListSheet = ({ currentId, onChoose, onCreate, onClosed }: Props) => {
  const { value } = useTranlator();
  const paddingBottom = useSheetBottomPadding(20);
  const sheet = useRef<SheetHandle>(null);
  const wantsNew = useRef(false);
  const { data = [], isFetching, refetch } = usePortfolioListQuery();
  const refresh = () => refetch({ cancelRefetch: false });
  const pull = usePullRefresh(refresh);
  useEffect(() => void refetch({ cancelRefetch: false }), [refetch]);

  return (
    <SheetModal
      ref={sheet}
      isVisible
      enableDynamicSizing={false}
      snapPoints={['50%']}
      onDismiss={() => {
        onClosed();
        if (wantsNew.current) onCreate();
      }}
    >
      <View style={[styles.content, { paddingBottom }]}>
        <SheetHeader title={value.portfolios_list} />
        {isFetching && !data.length ? (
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
                  onChoose(item.id);
                  sheet.current?.dismiss();
                }}
              />
            )}
            ListEmptyComponent={<Empty tryAgain={() => void refresh()} />}
            refreshing={pull.refreshing}
            onRefresh={() => void pull.onRefresh()}
            style={styles.list}
          />
        )}
        <SheetActions
          leaveTitle={value.close}
          onLeave={() => sheet.current?.dismiss()}
          action={{
            title: value.addportfolio,
            onPress: () => {
              wantsNew.current = true;
              sheet.current?.dismiss();
            },
          }}
        />
      </View>
    </SheetModal>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: 20 },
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
