import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';

import { SheetHeader } from './SheetHeader';
import { type SheetHandle, SheetModal } from './SheetModal';
import { useSheetBottomPadding } from './useSheetBottomPadding';

type Props = {
  ref?: Ref<SheetHandle>;
  isVisible?: boolean;
  holdsText?: boolean;
  title?: string;
  /** Called once for each opening, when the sheet begins to close, whatever closes it. */
  onCancel?: () => void;
  paddingTop?: number;
  paddingBottom?: number;
  children: ReactNode;
};

/** What the confirmation sheets share: a sheet as high as its content, with a title. */
export const ConfirmationFrame = ({
  ref,
  isVisible = false,
  holdsText,
  title,
  onCancel,
  paddingTop = 0,
  paddingBottom = 20,
  children,
}: Props) => {
  const bottom = useSheetBottomPadding(paddingBottom);
  return (
    <SheetModal ref={ref} isVisible={isVisible} holdsText={holdsText} onDismiss={onCancel}>
      <BottomSheetScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ alignItems: 'center', paddingHorizontal: 20, paddingTop, paddingBottom: bottom }}
      >
        {title ? <SheetHeader title={title} /> : null}
        {children}
      </BottomSheetScrollView>
    </SheetModal>
  );
};
