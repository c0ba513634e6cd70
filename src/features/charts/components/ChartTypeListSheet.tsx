import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Icons } from '@/ui/icons/Icons';
import { SheetButton } from '@/ui/sheets/SheetButton';
import { SheetHeader } from '@/ui/sheets/SheetHeader';
import { type SheetHandle, SheetModal } from '@/ui/sheets/SheetModal';
import { useSheetBottomPadding } from '@/ui/sheets/useSheetBottomPadding';
import { Text } from '@/ui/text/Text';

type Props<Type extends string> = {
  choices: readonly { type: Type; title: string }[];
  /** The chosen one. */
  type: Type;
  isVisible: boolean;
  onCancel: () => void;
  onConfirm: (type: Type) => void;
};

/** What a chart is to show. */
export const ChartTypeListSheet = <Type extends string>({
  choices,
  type: chosen,
  isVisible,
  onCancel,
  onConfirm,
}: Props<Type>) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const sheet = useRef<SheetHandle>(null);
  const paddingBottom = useSheetBottomPadding(20);
  return (
    <SheetModal ref={sheet} isVisible={isVisible} onDismiss={onCancel}>
      <BottomSheetView style={[styles.content, { paddingBottom }]}>
        <SheetHeader title={value.selectedChart} />
        {choices.map(({ type, title }) => {
          const selected = type === chosen;
          return (
            <Pressable
              key={type}
              accessibilityRole="button"
              {...selectedState(selected)}
              onPress={() => {
                onConfirm(type);
                sheet.current?.dismiss();
              }}
              style={({ pressed }) => [
                styles.row,
                {
                  ...direction.row,
                  borderColor: selected ? color.COLOR_PRIMARY : color.COLOR_BORDER_200,
                  opacity: pressed ? 0.75 : 1,
                },
              ]}
            >
              <Text numberOfLines={1} style={{ color: selected ? color.COLOR_PRIMARY : color.COLOR_TEXT_500 }}>
                {title}
              </Text>
              {selected && <Icons.Selected width={24} height={24} stroke={color.COLOR_PRIMARY} />}
            </Pressable>
          );
        })}
        <View style={{ height: 4 }} />
        <SheetButton
          title={value.close}
          color={color.COLOR_TEXT_300}
          backgroundColor={color.COLOR_SURFACE_200}
          onPress={() => sheet.current?.dismiss()}
        />
      </BottomSheetView>
    </SheetModal>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 10, gap: 8 },
  row: {
    height: 45,
    borderRadius: 8,
    borderWidth: 1,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
