import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { Icon } from '@/ui/icons/icon';
import { Icons } from '@/ui/icons/Icons';
import { SheetActions } from '@/ui/sheets/SheetActions';
import { SheetHeader } from '@/ui/sheets/SheetHeader';
import { type SheetHandle, SheetModal } from '@/ui/sheets/SheetModal';
import { useSheetBottomPadding } from '@/ui/sheets/useSheetBottomPadding';
import { Text } from '@/ui/text/Text';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { PortfoCoinModel } from '../models';
import { useDeletePortfolioAssetMutation } from '../mutations';
import { ConfirmDeletion } from './ConfirmDeletion';

type OptionProps = { title: string; icon: Icon; tint: string; onPress: () => void };

const Option = ({ title, icon: Mark, tint, onPress }: OptionProps) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.option,
        { ...direction.row, borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.65 : 1 },
      ]}
    >
      <Mark width={16} height={16} stroke={tint} />
      <Text style={{ color: color.COLOR_TEXT_400 }}>{title}</Text>
    </Pressable>
  );
};

type Props = {
  portfolioId: string;
  asset: PortfoCoinModel;
  /** Called when the sheet has closed. */
  onAddTransaction: () => void;
  onClosed: () => void;
};

/** What can be done with one asset of a portfolio. */
export const AssetSheet = ({ portfolioId, asset, onAddTransaction, onClosed }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const showFailure = useErrorHandler();
  const paddingBottom = useSheetBottomPadding(20);
  const sheet = useRef<SheetHandle>(null);
  const wantsTransaction = useRef(false);
  const [asksToDelete, setAsksToDelete] = useState(false);
  const remove = useDeletePortfolioAssetMutation();
  const close = () => sheet.current?.dismiss();

  const deleteAsset = async () => {
    try {
      await remove.mutateAsync({ portfolioId, assetId: asset.asset_id });
      close();
    } catch (failure) {
      showFailure(failure, { subject: getLocalizedLabel(asset, language), task: 'deleted' });
    }
  };

  return (
    <SheetModal
      ref={sheet}
      isVisible
      onDismiss={() => {
        onClosed();
        if (wantsTransaction.current) onAddTransaction();
      }}
    >
      <BottomSheetView style={[styles.content, { paddingBottom }]}>
        {asksToDelete ? (
          <ConfirmDeletion
            title={value.delete_coin}
            texts={[value.delete_coin_desc]}
            fetching={remove.isPending}
            onBack={() => setAsksToDelete(false)}
            onCancel={close}
            onDelete={deleteAsset}
          />
        ) : (
          <>
            <SheetHeader title={value.coin_operation} />
            <Option
              title={value.add_trans}
              icon={Icons.Add}
              tint={color.COLOR_PRIMARY}
              onPress={() => {
                wantsTransaction.current = true;
                close();
              }}
            />
            <Option
              title={value.delete_coin}
              icon={Icons.Delete}
              tint={color.COLOR_CHART_DOWN}
              onPress={() => setAsksToDelete(true)}
            />
            <SheetActions leaveTitle={value.close} onLeave={close} />
          </>
        )}
      </BottomSheetView>
    </SheetModal>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20 },
  option: {
    height: 44,
    marginBottom: 8,
    paddingHorizontal: 12,
    gap: 8,
    borderWidth: 1,
    borderRadius: 8,
    alignItems: 'center',
  },
});
