import { useRef, useState } from 'react';
import type { TextInputSelectionChangeEvent } from 'react-native';

import { countBehind, findPlace, keepBehind } from './caret';

type Selection = { start: number; end: number };

type Edit = {
  text: string;
  behind: number;
  /** What was selected, if the edit took nothing of it. */
  kept?: Selection;
  isRefused?: boolean;
};

/** Only for an edit that is shown in another form: otherwise the platform places the cursor. */
const getSelection = (edit: Edit | undefined, shown: string, grouping: string) => {
  if (!edit || edit.text === shown) return undefined;
  const place = findPlace(shown, edit.behind, grouping);
  return edit.kept ?? { start: place, end: place };
};

/**
 * Keeps the cursor where it belongs when an edit is shown in another form than it was typed, or not at all.
 * Typing and deleting change what stands before the cursor, so the characters behind it tell its place.
 * Only figures have grouping characters.
 */
export const useCaret = (shown: string, grouping = '') => {
  const behind = useRef(0);
  const typed = useRef<string>(undefined);
  const selected = useRef<Selection>(undefined);
  const [edit, setEdit] = useState<Edit>();
  const [last, setLast] = useState({ shown, edit, isTyped: false, isNew: false, isPlaced: false });
  if (last.shown !== shown) {
    const isTyped = edit !== undefined && !edit.isRefused && edit !== last.edit;
    setLast({ ...last, shown, edit, isTyped, isNew: !last.isPlaced });
    if (!isTyped) setEdit(undefined);
  }
  // what is typed takes the place of a figure that is only proposed, or both would mix: also of one that comes when the
  // field has the focus already, unless somebody has put the cursor into the one before
  const isProposed = grouping !== '' && !last.isTyped;
  const proposal = isProposed && last.isNew ? { start: 0, end: shown.length } : undefined;

  const onSelectionChange = ({ nativeEvent }: TextInputSelectionChangeEvent) => {
    const { start, end } = nativeEvent.selection;
    const text = typed.current;
    typed.current = undefined;
    // after an edit, and before they show what has become of it, phones report the place in the text as it was typed
    const isEcho = text !== undefined && start === end && end <= text.length;
    if (isEcho && countBehind(text, end, grouping) === behind.current) return;
    behind.current = countBehind(shown, end, grouping);
    selected.current = start < end ? { start, end } : undefined;
    setEdit(undefined);
    const isPlaced = start === end && shown !== '';
    if (last.isNew || last.isPlaced !== isPlaced) setLast({ ...last, isNew: false, isPlaced });
  };

  return {
    /** For the text input. */
    caret: {
      selection: getSelection(edit, shown, grouping) ?? proposal,
      ...(grouping && { selectTextOnFocus: isProposed }),
      onSelectionChange,
    },

    /** Whether an edit that comes now takes the place of the whole text. */
    isReplaced: () => selected.current?.start === 0 && selected.current.end === shown.length,

    /** An edit that is refused leaves selected what was. */
    followEdit: (text: string, isRefused?: boolean) => {
      if (!isRefused) selected.current = undefined;
      behind.current = keepBehind(shown, text, behind.current, grouping);
      typed.current = text;
      setEdit({ text, behind: behind.current, kept: selected.current, isRefused });
    },
  };
};
