import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';

import { ConfirmationFrame } from './ConfirmationFrame';
import { SheetButton } from './SheetButton';
import type { SheetHandle } from './SheetModal';

type Props = {
  isVisible?: boolean;
  holdsText?: boolean;
  title?: string;
  customDescription?: ReactNode;
  /** The form above the buttons. */
  confirmCodeForm?: ReactNode;
  cancelTitle?: string;
  confirmTitle?: string;
  /** Called once for each opening, when the sheet begins to close; clear `isVisible` in it. */
  onCancel?: () => void;
  /** The sheet stays open until `isVisible` is cleared. */
  onConfirm?: () => unknown;
  fetching?: boolean;
  /** Which button is the wide one; the cancel button when absent. */
  stateBtns?: 'equal' | 'cancelBtnBig' | 'confirmBtnBig';
  destructive?: boolean;
};

const shares = { equal: [1, 1], cancelBtnBig: [7, 3], confirmBtnBig: [3, 7] } as const;

/** Asks for a yes or no, with a form when one is given. */
export const ConfirmModeSheet = ({
  isVisible,
  holdsText,
  title,
  customDescription,
  confirmCodeForm,
  cancelTitle,
  confirmTitle,
  onCancel,
  onConfirm,
  fetching,
  stateBtns = 'cancelBtnBig',
  destructive,
}: Props) => {
  const { color } = useTheme();
  const sheet = useRef<SheetHandle>(null);
  const [cancelShare, confirmShare] = shares[stateBtns];
  return (
    <ConfirmationFrame
      ref={sheet}
      isVisible={isVisible}
      holdsText={holdsText}
      title={title}
      onCancel={onCancel}
      paddingTop={10}
      paddingBottom={30}
    >
      {customDescription}
      {confirmCodeForm}
      <View style={styles.buttons}>
        <SheetButton
          title={cancelTitle}
          farsiNum
          color={color.COLOR_TEXT_300}
          backgroundColor={color.COLOR_SURFACE_200}
          onPress={() => sheet.current?.dismiss()}
          style={{ flex: cancelShare }}
        />
        <SheetButton
          title={confirmTitle}
          weight={destructive ? '700' : undefined}
          color={destructive ? color.COLOR_RED_PRIMARY : color.COLOR_ON_PRIMARY}
          backgroundColor={destructive ? color.COLOR_RED_LIGHT : color.COLOR_PRIMARY}
          onPress={onConfirm}
          fetching={fetching}
          style={[{ flex: confirmShare }, destructive && { borderWidth: 1, borderColor: color.COLOR_RED_PRIMARY }]}
        />
      </View>
    </ConfirmationFrame>
  );
};

const styles = StyleSheet.create({
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 10, marginTop: 15 },
});
