/*
 * Offers a row of pictured options in a centred modal and reports the index of the pressed one.
 * Choosing or deleting doesn't close it; the caller does that by clearing `isVisible`. The sizes
 * are worked out once from the window's width when the module loads, and both the styles and the
 * fitting of the button texts build on them.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { getPortraitWindow } from '@/core/screen/portraitWindow';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { SheetButton } from '@/ui/sheets/SheetButton';
import { fitSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import { CenterModal } from './CenterModal';

type Props = {
  isVisible: boolean;
  /** Asked to close; the caller clears `isVisible`. */
  onClose: () => void;
  title: string;
  /**
   * The title is also the React key and the spoken label, so no two options may share one.
   */
  options: { icon: ReactNode; title: string }[];
  /** Told the place of the pressed option, from 0. */
  onSelect: (index: number) => void;
  /** Adds a row to delete the present picture. */
  delete?: boolean;
  /**
   * Called by the delete button, which is drawn only with `delete`. That row also brings a cancel
   * button, which calls `onClose` like the cross in the head.
   */
  onDelete?: () => void;
};

const WIDTH = getPortraitWindow().width * 0.8;
const PADDING = 10;
/**
 * A window 400 wide gives a box of 320 with 300 inside its padding, and tiles of 120. Two of them
 * fit in the row; a third would need 360.
 */
const TILE = (WIDTH - 2 * PADDING) * 0.4;
/**
 * The row of buttons takes 80% of the inner width and each button 45% of that: of 300, the row
 * gets 240 and a button 108, which leaves 24 for the gaps.
 */
const BUTTON = (WIDTH - 2 * PADDING) * 0.8 * 0.45;
/**
 * Goes into the style as well as the fitting of the text; the two must agree or the label is
 * measured for the wrong room.
 */
const BUTTON_PADDING = 4;

/** Asks where a picture is to come from. */
export const ImagePickerModal = ({
  isVisible,
  onClose,
  title,
  options,
  onSelect,
  delete: canDelete,
  onDelete,
}: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  // Both buttons get the size fitted to the delete label, so that they look alike. In a window 400
  // wide the label has 108 - 8 = 100 to fit in.
  const buttonText = fitSize(value.delete_picture, BUTTON - 2 * BUTTON_PADDING, [14, 13, 12], useFontStep());
  return (
    <CenterModal visible={isVisible} onClose={onClose}>
      <View style={[styles.box, { backgroundColor: color.COLOR_SURFACE_100 }]}>
        <View style={styles.head}>
          <Text size={16} accessibilityRole="header" style={{ color: color.COLOR_TEXT_400 }}>
            {title}
          </Text>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={value.close}
            hitSlop={2}
            onPress={onClose}
            style={styles.close}
          >
            <Icons.Close width={20} height={20} stroke={color.COLOR_TEXT_400} />
          </Pressable>
        </View>

        <View style={styles.options}>
          {options.map((option, index) => (
            <Pressable
              key={option.title}
              accessibilityRole="button"
              accessibilityLabel={option.title}
              onPress={() => onSelect(index)}
              style={({ pressed }) => [styles.option, { opacity: pressed ? 0.6 : 1 }]}
            >
              <View style={[styles.tile, { backgroundColor: color.SECOND_BACKGROUND_COLOR }]}>{option.icon}</View>
              <Text style={[styles.label, { color: color.COLOR_TEXT_400 }]}>{option.title}</Text>
            </Pressable>
          ))}
        </View>

        {canDelete && (
          <View style={styles.buttons}>
            <SheetButton
              title={value.cancel}
              size={buttonText}
              color={color.COLOR_TEXT_400}
              backgroundColor={color.SECOND_BACKGROUND_COLOR}
              onPress={onClose}
              style={styles.button}
            />
            <SheetButton
              title={value.delete_picture}
              size={buttonText}
              color={color.COLOR_ON_PRIMARY}
              backgroundColor={color.COLOR_PRIMARY}
              onPress={onDelete}
              style={styles.button}
            />
          </View>
        )}
      </View>
    </CenterModal>
  );
};

/**
 * The cross is positioned absolutely so that the title stays in the middle of the head. An option
 * has a minimum height only, so a label of several lines makes it grow.
 */
const styles = StyleSheet.create({
  box: { width: WIDTH, padding: PADDING, borderRadius: 8, alignItems: 'center' },
  head: { width: '100%', height: 45, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', right: 0, width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  options: { flexDirection: 'row', justifyContent: 'center', marginVertical: 20 },
  option: { width: TILE, minHeight: TILE, alignItems: 'center' },
  tile: { width: '80%', aspectRatio: 1, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: 10, textAlign: 'center' },
  buttons: { width: '80%', flexDirection: 'row', justifyContent: 'space-evenly', marginVertical: 10 },
  button: { width: BUTTON, height: 44, borderRadius: 10, paddingHorizontal: BUTTON_PADDING },
});
