import { useRef } from 'react';

import { type SheetHandle, SheetModal } from '../sheets/SheetModal';
import { DateSheetContent, type DateSheetProps } from './DateSheetContent';

type Props = DateSheetProps & {
  isVisible: boolean;
  /** Called when the sheet closes without a day having been confirmed. */
  onCancel: () => void;
};

/** Chooses a day in the Persian or the Gregorian calendar. */
export const DateTimeSheet = ({ isVisible, onCancel, onConfirm, ...props }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const isConfirmed = useRef(false);
  return (
    <SheetModal
      ref={sheet}
      isVisible={isVisible}
      onDismiss={() => {
        if (!isConfirmed.current) onCancel();
        isConfirmed.current = false;
      }}
    >
      <DateSheetContent
        {...props}
        onClose={() => sheet.current?.dismiss()}
        onConfirm={(day) => {
          isConfirmed.current = true;
          onConfirm(day);
        }}
      />
    </SheetModal>
  );
};
