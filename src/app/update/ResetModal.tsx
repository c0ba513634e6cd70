/*
 * Shows a prompt whose single button runs the owner's onClose and displays its progress. Closing
 * the modal in other ways is disabled, so the button is the way out.
 */
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { getPortraitWindow } from '@/core/screen/portraitWindow';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { CenterModal } from '@/ui/modals/CenterModal';
import { SheetButton } from '@/ui/sheets/SheetButton';

import { PromptBox, PromptText } from './PromptBox';

/**
 * The promise settles when the owner's work is done. The modal is visible for as long as it is
 * rendered, so the owner takes it away by no longer rendering it.
 */
type Props = { onClose: () => Promise<void> };

/** The account cannot be read: the one way on is to sign in again. */
export const ResetModal = ({ onClose }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const [isClosing, setIsClosing] = useState(false);
  const size = getPortraitWindow().width / 2;

  const close = async () => {
    // Set before the wait, so the button shows its fetching state at once; it is reset afterwards
    // in case the owner keeps the modal mounted.
    setIsClosing(true);
    await onClose();
    setIsClosing(false);
  };

  return (
    <CenterModal visible disableClose>
      <PromptBox
        buttons={
          <SheetButton
            title={value.reset_btn}
            color={color.COLOR_TEXT_ON}
            backgroundColor={color.COLOR_RED_PRIMARY}
            fetching={isClosing}
            onPress={close}
            style={{ alignSelf: 'stretch' }}
          />
        }
      >
        <Icons.Update width={size} height={size} />
        <PromptText>{value.reset_text}</PromptText>
      </PromptBox>
    </CenterModal>
  );
};
