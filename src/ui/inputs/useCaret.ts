import { useRef, useState } from 'react';
import type { TextInputSelectionChangeEvent } from 'react-native';

import { countBehind, findPlace, keepBehind } from './caret';

type Edit = { text: string; behind: number };

/** Only for an edit that is shown in another form: otherwise the platform places the cursor. */
const getSelection = (edit: Edit | undefined, shown: string, grouping: string) => {
  if (!edit || edit.text === shown) return undefined;
  const place = findPlace(shown, edit.behind, grouping);
  return { start: place, end: place };
};

/**
 * Keeps the cursor where it belongs when an edit is shown in another form than it was typed, or not at all.
 * Typing and deleting change what stands before the cursor, so the characters behind it tell its place.
 * Only figures have grouping characters.
 */
export const useCaret = (shown: string, grouping = '') => {
  const behind = useRef(0);
  const typed = useRef<string>(undefined);
  const isAllSelected = useRef(false);
  const [edit, setEdit] = useState<Edit>();
  const [last, setLast] = useState({ shown, isTyped: false, isNew: false });
  if (last.shown !== shown) setLast({ shown, isTyped: edit !== undefined, isNew: true });
  // what is typed takes the place of a figure that is only proposed, or both would mix: also of one that comes when the
  // field has the focus already
  const isProposed = grouping !== '' && !last.isTyped;
  const proposal = isProposed && last.isNew ? { start: 0, end: shown.length } : undefined;

  const onSelectionChange = ({ nativeEvent }: TextInputSelectionChangeEvent) => {
    const { start, end } = nativeEvent.selection;
    isAllSelected.current = start === 0 && end > 0 && end === shown.length;
    // after an edit, phones first report the place in the text as it was typed
    const isEcho = typed.current !== undefined && countBehind(typed.current, end, grouping) === behind.current;
    if (!isEcho) behind.current = countBehind(shown, end, grouping);
    typed.current = undefined;
    setEdit(undefined);
    if (last.isNew) setLast({ ...last, isNew: false });
  };

  return {
    /** For the text input. */
    caret: {
      selection: getSelection(edit, shown, grouping) ?? proposal,
      ...(grouping && { selectTextOnFocus: isProposed }),
      onSelectionChange,
    },

    /** Whether an edit that comes now takes the place of the whole text. */
    isReplaced: () => isAllSelected.current,

    followEdit: (text: string) => {
      isAllSelected.current = false;
      behind.current = keepBehind(shown, text, behind.current, grouping);
      typed.current = text;
      setEdit({ text, behind: behind.current });
    },
  };
};
