import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';

import { ConfirmationFrame } from './ConfirmationFrame';
import { SheetButton } from './SheetButton';
import type { SheetHandle } from './SheetModal';
import { SheetText } from './SheetText';

type Props = {
  isVisible?: boolean;
  title?: string;
  description?: string;
  renderIcon?: ReactNode;
  customDescription?: ReactNode;
  cancelTitle?: string;
  confirmTitle?: string;
  /** Called once each time the sheet has closed; clear `isVisible` in it. */
  onCancel?: () => void;
  /** The sheet stays open until `isVisible` is cleared. */
  onConfirm?: () => unknown;
  fetching?: boolean;
};

/** Asks before something is deleted or left for good. */
export const DeleteModeSheet = ({
  isVisible,
  title,
  description,
  renderIcon,
  customDescription,
  cancelTitle,
  confirmTitle,
  onCancel,
  onConfirm,
  fetching,
}: Props) => {
  const { color } = useTheme();
  const sheet = useRef<SheetHandle>(null);
  return (
    <ConfirmationFrame ref={sheet} isVisible={isVisible} title={title} onCancel={onCancel}>
      {description ? <SheetText>{description}</SheetText> : null}
      {renderIcon ? <View style={styles.picture}>{renderIcon}</View> : null}
      {customDescription}
      <View style={styles.buttons}>
        <SheetButton
          title={cancelTitle}
          color={color.COLOR_TEXT_300}
          backgroundColor={color.COLOR_SURFACE_200}
          onPress={() => sheet.current?.dismiss()}
          style={styles.button}
        />
        <SheetButton
          title={confirmTitle}
          color={color.COLOR_TEXT_ON}
          backgroundColor={color.COLOR_RED_PRIMARY}
          onPress={onConfirm}
          fetching={fetching}
          style={styles.button}
        />
      </View>
    </ConfirmationFrame>
  );
};

const styles = StyleSheet.create({
  picture: { width: 200, height: 200, alignItems: 'center', justifyContent: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 10, marginTop: 15 },
  button: { flex: 1 },
});
