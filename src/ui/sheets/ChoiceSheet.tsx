import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';
import { SheetButton } from '@/ui/sheets/SheetButton';
import { SheetHeader } from '@/ui/sheets/SheetHeader';
import { type SheetHandle, SheetModal } from '@/ui/sheets/SheetModal';
import { useSheetBottomPadding } from '@/ui/sheets/useSheetBottomPadding';
import { Text } from '@/ui/text/Text';

type Choice = { key: string; label: string };

type Props = {
  visible: boolean;
  title: string;
  options: Choice[];
  selectedKey?: string;
  /** The options are still to come. */
  isLoading?: boolean;
  /** Adds a button that closes the sheet. */
  closeLabel?: string;
  onSelect: (key: string) => void;
  /** Called when the sheet begins to close, whatever closes it. */
  onClose: () => void;
};

const OPTION_HEIGHT = 48;
const PLACEHOLDERS = Array.from({ length: 6 }, (_, row) => (
  <Skeleton key={row} width="100%" height={OPTION_HEIGHT} borderRadius={10} />
));

/** Offers one of several choices. */
export const ChoiceSheet = ({
  visible,
  title,
  options,
  selectedKey,
  isLoading = false,
  closeLabel,
  onSelect,
  onClose,
}: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const sheet = useRef<SheetHandle>(null);
  const paddingBottom = useSheetBottomPadding(20);

  const rows = (options.length || (isLoading ? PLACEHOLDERS.length : 0)) + Number(Boolean(closeLabel));

  const choose = (key: string) => {
    sheet.current?.dismiss();
    onSelect(key);
  };

  return (
    <SheetModal
      ref={sheet}
      isVisible={visible}
      onDismiss={onClose}
      enableDynamicSizing={false}
      snapPoints={[`${Math.min(88, 22 + 7 * rows)}%`]}
    >
      <View style={styles.title}>
        <SheetHeader title={title} />
      </View>
      <BottomSheetScrollView contentContainerStyle={[styles.options, { paddingBottom }]}>
        {options.map(({ key, label }) => {
          const isSelected = key === selectedKey;
          const tint = isSelected ? color.COLOR_PRIMARY : color.COLOR_TEXT_300;
          return (
            <Pressable
              key={key}
              accessibilityRole="radio"
              accessibilityLabel={label}
              aria-checked={isSelected}
              onPress={() => choose(key)}
              style={({ pressed }) => [
                styles.option,
                {
                  ...direction.row,
                  borderColor: isSelected ? color.COLOR_PRIMARY : color.COLOR_BORDER_200,
                  opacity: pressed ? 0.65 : 1,
                },
              ]}
            >
              <Text
                size={14}
                weight={isSelected ? '500' : '400'}
                numberOfLines={1}
                style={[styles.label, { color: tint, ...direction.align }]}
              >
                {label}
              </Text>
              {isSelected && <Icons.Selected width={18} height={18} stroke={tint} />}
            </Pressable>
          );
        })}
        {!options.length && isLoading && (
          <SkeletonGroup>
            <View accessibilityLabel={value.loading_text} style={styles.placeholders}>
              {PLACEHOLDERS}
            </View>
          </SkeletonGroup>
        )}
        {!options.length && !isLoading && (
          <Text style={[styles.empty, { color: color.COLOR_TEXT_200 }]}>{value.no_item}</Text>
        )}
        {closeLabel && (
          <SheetButton
            title={closeLabel}
            color={color.COLOR_TEXT_300}
            backgroundColor={color.COLOR_SURFACE_200}
            onPress={() => sheet.current?.dismiss()}
          />
        )}
      </BottomSheetScrollView>
    </SheetModal>
  );
};

const styles = StyleSheet.create({
  title: { paddingHorizontal: 20 },
  options: { gap: 8, paddingHorizontal: 20 },
  placeholders: { gap: 8 },
  option: {
    minHeight: OPTION_HEIGHT,
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
  },
  label: { flex: 1 },
  empty: { textAlign: 'center', paddingVertical: 12 },
});
