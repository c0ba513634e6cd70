import { useRef } from 'react';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { ConfirmationFrame } from './ConfirmationFrame';
import { SheetButton } from './SheetButton';
import type { SheetHandle } from './SheetModal';
import { SheetText } from './SheetText';

type Props = {
  isVisible?: boolean;
  title?: string;
  description?: string;
  cancelTitle?: string;
  /** Called once for each opening, when the sheet begins to close; clear `isVisible` in it. */
  onCancel?: () => void;
};

/** Explains something. */
export const TextModeSheet = ({ isVisible, title, description, cancelTitle, onCancel }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const sheet = useRef<SheetHandle>(null);
  return (
    <ConfirmationFrame ref={sheet} isVisible={isVisible} title={title} onCancel={onCancel}>
      {description ? <SheetText>{description}</SheetText> : null}
      <SheetButton
        title={cancelTitle || value.close}
        size={14}
        weight="500"
        color={color.COLOR_ON_PRIMARY}
        backgroundColor={color.COLOR_PRIMARY}
        onPress={() => sheet.current?.dismiss()}
        style={{ alignSelf: 'stretch', height: 44, borderRadius: 12, marginTop: 20 }}
      />
    </ConfirmationFrame>
  );
};
