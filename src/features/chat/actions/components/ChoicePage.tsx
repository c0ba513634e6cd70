/*
 * Lays out a page of a sheet with a back button, a title, optional content, a list of choices and
 * a button to confirm. The page keeps no choice of its own: a press goes to `onChoose`, and the
 * parent answers with a new `chosen`.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { useOpenLayer } from '@/ui/layout/openLayers';
import { SheetButton } from '@/ui/sheets/SheetButton';
import { Text } from '@/ui/text/Text';

import { ChatReportItem } from './ChatReportItem';

/**
 * `Id` ties the options, the choice and the callback together, so numeric report reasons and
 * textual durations both keep their exact type.
 */
type Props<Id> = {
  title: string;
  onBack: () => void;
  options: { id: Id; title: string }[];
  /**
   * While this is undefined no card is selected. The confirm button can be pressed all the same,
   * so `onConfirm` has to deal with a missing choice.
   */
  chosen?: Id;
  onChoose: (id: Id) => void;
  confirmTitle: string;
  onConfirm: () => unknown;
  /**
   * Reaches the confirm button alone; the back button and the cards still take presses in the
   * meantime.
   */
  isBusy: boolean;
  children?: ReactNode;
};

/** One thing to choose before the sheet does what it is asked. */
export const ChoicePage = <Id extends string | number>({
  title,
  onBack,
  options,
  chosen,
  onChoose,
  confirmTitle,
  onConfirm,
  isBusy,
  children,
}: Props<Id>) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  // `open` is fixed because the parent renders this page only while it is the current one. The
  // layer gets the same `onBack` as the button in the header.
  useOpenLayer({ open: true, onBack });
  // The empty view after the title is as wide as the back button, which keeps the title in the
  // middle of the row.
  return (
    <>
      <View style={[styles.header, { borderBottomColor: color.COLOR_BORDER_200 }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={value.go_back}
          hitSlop={8}
          onPress={onBack}
          style={({ pressed }) => [styles.side, pressed && styles.pressed]}
        >
          <Icons.Down width={20} height={20} stroke={color.COLOR_TEXT_400} style={styles.back} />
        </Pressable>
        <Text size={16} weight="700" style={[styles.title, { color: color.COLOR_TEXT_500 }]}>
          {title}
        </Text>
        <View style={styles.side} />
      </View>
      {children}
      {options.map((option) => (
        <ChatReportItem
          key={option.id}
          title={option.title}
          isSelected={option.id === chosen}
          onPress={() => onChoose(option.id)}
        />
      ))}
      <SheetButton
        title={confirmTitle}
        weight="700"
        color={color.COLOR_TEXT_ON}
        backgroundColor={color.COLOR_RED_PRIMARY}
        fetching={isBusy}
        onPress={onConfirm}
        style={styles.confirm}
      />
    </>
  );
};

const styles = StyleSheet.create({
  header: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: 8,
    marginBottom: 10,
    borderBottomWidth: 1,
  },
  side: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  back: { transform: [{ rotate: '90deg' }] },
  title: { flex: 1, textAlign: 'center' },
  confirm: { alignSelf: 'stretch', height: 48, marginTop: 12 },
  pressed: { opacity: 0.6 },
});
