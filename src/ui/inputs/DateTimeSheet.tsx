import { useRef } from 'react';

import { SheetModal } from '../sheets/SheetModal';
import { DateSheetContent, type DateSheetProps } from './DateSheetContent';

type Props = DateSheetProps & {
  isVisible: boolean;
  /** Called when the sheet has closed without a day having been confirmed. */
  onCancel: () => void;
};

/** Chooses a day in the Persian or the Gregorian calendar. */
export const DateTimeSheet = ({ isVisible, onCancel, onConfirm, ...props }: Props) => {
  const isConfirmed = useRef(false);
  return (
    <SheetModal
      isVisible={isVisible}
      onDismiss={() => {
        if (!isConfirmed.current) onCancel();
        isConfirmed.current = false;
      }}
    >
      <DateSheetContent
        {...props}
        onConfirm={(day) => {
          isConfirmed.current = true;
          onConfirm(day);
        }}
      />
    </SheetModal>
  );
};
