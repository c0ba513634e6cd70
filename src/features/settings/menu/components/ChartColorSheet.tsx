import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { SheetButton } from '@/ui/sheets/SheetButton';
import { SheetHeader } from '@/ui/sheets/SheetHeader';
import { type SheetHandle, SheetModal } from '@/ui/sheets/SheetModal';
import { useSheetBottomPadding } from '@/ui/sheets/useSheetBottomPadding';

type Props = {
  isVisible: boolean;
  title: string;
  cancelTitle: string;
  confirmTitle: string;
  /** Called once the sheet has closed, after a confirmation too. */
  onCancel: () => void;
  /** Takes the chosen colour, empty when there is none. */
  onConfirm: (color: string) => void;
  fetching?: boolean;
  defaultChartColor: string;
};

/** The choice of the charts' colour. */
export const ChartColorSheet = ({ defaultChartColor, title, onCancel, onConfirm, ...props }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const paddingBottom = useSheetBottomPadding();
  const sheet = useRef<SheetHandle>(null);
  const [selected, setSelected] = useState(defaultChartColor);
  const colors = [
    { en: 'Orange', fa: 'نارنجی', text: color.COLOR_ORANGE_PRIMARY },
    { en: 'Red', fa: 'قرمز', text: color.COLOR_RED_PRIMARY },
    { en: 'Yellow', fa: 'زرد', text: color.COLOR_YELLOW_PRIMARY },
    { en: 'Blue', fa: 'آبی', text: color.COLOR_BLUE_PRIMARY },
    { en: 'Green', fa: 'سبز', text: color.COLOR_PRIMARY },
  ];

  return (
    <SheetModal ref={sheet} isVisible={props.isVisible} onDismiss={onCancel}>
      <BottomSheetView style={[styles.content, { paddingBottom }]}>
        <SheetHeader title={title} />
        <View accessibilityRole="radiogroup" accessibilityLabel={title} style={styles.swatches}>
          {colors.map(({ text, ...name }) => (
            <Pressable
              key={name.en}
              accessibilityRole="radio"
              accessibilityLabel={name[language]}
              aria-checked={selected === text}
              onPress={() => setSelected(text)}
              style={[
                styles.swatch,
                { backgroundColor: text, borderColor: selected === text ? color.COLOR_TEXT_0 : 'transparent' },
              ]}
            />
          ))}
        </View>
        <View style={styles.buttons}>
          <SheetButton
            title={props.cancelTitle}
            color={color.COLOR_TEXT_300}
            backgroundColor={color.COLOR_SURFACE_200}
            onPress={() => sheet.current?.dismiss()}
            style={styles.button}
          />
          <SheetButton
            title={props.confirmTitle}
            color={color.COLOR_ON_PRIMARY}
            backgroundColor={color.COLOR_PRIMARY}
            fetching={props.fetching}
            onPress={() => {
              onConfirm(selected);
              sheet.current?.dismiss();
            }}
            style={styles.button}
          />
        </View>
      </BottomSheetView>
    </SheetModal>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20 },
  swatches: { flexDirection: 'row', borderRadius: 12, overflow: 'hidden' },
  swatch: { width: '20%', height: 55, borderWidth: 2 },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 20 },
  button: { flex: 1 },
});
