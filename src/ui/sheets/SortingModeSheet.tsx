import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';

import { useTheme } from '@/core/theme/theme';

import { ConfirmationFrame } from './ConfirmationFrame';
import { SheetButton } from './SheetButton';
import type { SheetHandle } from './SheetModal';

type Props = {
  isVisible?: boolean;
  title?: string;
  customDescription?: ReactNode;
  /** The choices above the button. */
  confirmCodeForm?: ReactNode;
  confirmTitle?: string;
  /** Called once for each opening, when the sheet begins to close, for the action too; clear `isVisible` in it. */
  onCancel?: () => void;
  /** Called when the sheet has had the time to close. */
  onConfirm?: () => unknown;
  fetching?: boolean;
  btnBgRed?: boolean;
};

const CLOSING_MS = 300;

/** One action that closes the sheet and then acts. */
export const SortingModeSheet = ({
  isVisible,
  title,
  customDescription,
  confirmCodeForm,
  confirmTitle,
  onCancel,
  onConfirm,
  fetching,
  btnBgRed,
}: Props) => {
  const { color } = useTheme();
  const sheet = useRef<SheetHandle>(null);
  return (
    <ConfirmationFrame ref={sheet} isVisible={isVisible} title={title} onCancel={onCancel}>
      {customDescription}
      <View style={{ alignSelf: 'stretch' }}>{confirmCodeForm}</View>
      <SheetButton
        title={confirmTitle}
        color={btnBgRed ? color.COLOR_TEXT_ON : color.COLOR_ON_PRIMARY}
        backgroundColor={btnBgRed ? color.COLOR_RED_PRIMARY : color.COLOR_PRIMARY}
        onPress={() => {
          sheet.current?.dismiss();
          setTimeout(() => onConfirm?.(), CLOSING_MS);
        }}
        fetching={fetching}
        style={{ alignSelf: 'stretch', marginTop: 20 }}
      />
    </ConfirmationFrame>
  );
};
