import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ConfirmationFrame } from './ConfirmationFrame';
import { SheetActions } from './SheetActions';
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
  /** Called once for each opening, when the sheet begins to close; clear `isVisible` in it. */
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
  const sheet = useRef<SheetHandle>(null);
  return (
    <ConfirmationFrame ref={sheet} isVisible={isVisible} title={title} onCancel={onCancel}>
      {description ? <SheetText>{description}</SheetText> : null}
      {renderIcon ? <View style={styles.picture}>{renderIcon}</View> : null}
      {customDescription}
      <SheetActions
        leaveTitle={cancelTitle}
        onLeave={() => sheet.current?.dismiss()}
        action={{ title: confirmTitle, onPress: onConfirm, fetching, destructive: true }}
      />
    </ConfirmationFrame>
  );
};

const styles = StyleSheet.create({
  picture: { width: 200, height: 200, alignItems: 'center', justifyContent: 'center' },
});
