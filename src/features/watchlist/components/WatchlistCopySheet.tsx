import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { FormInput } from '@/ui/inputs/FormInput';
import { SheetActions } from '@/ui/sheets/SheetActions';
import { type SheetHandle, SheetModal } from '@/ui/sheets/SheetModal';
import { SheetText } from '@/ui/sheets/SheetText';
import { useSheetBottomPadding } from '@/ui/sheets/useSheetBottomPadding';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { describeWatchlist } from '../describeWatchlist';
import type { WatchListModel } from '../models';
import { useCloneWatchlistMutation } from '../mutations';
import { useWatchlistsBefore } from '../queries';
import { nameWords } from './nameWords';

type Props = {
  watchlistData: WatchListModel;
  /** Belongs to the page, which outlives the sheet when a new sign-in comes between: then it is kept. */
  name: string;
  /** Without a name when nothing is left to save. */
  onChangeName: (name?: string) => void;
  onCancel: () => void;
};

/** Saves somebody's list among the user's own, under a name that the user gives it. */
export const WatchlistCopySheet = ({ watchlistData, name, onChangeName, onCancel }: Props) => {
  const { value, language } = useTranlator();
  const toast = useToast();
  const handleError = useErrorHandler();
  const paddingBottom = useSheetBottomPadding(20);
  const sheet = useRef<SheetHandle>(null);
  const known = useWatchlistsBefore();
  const { mutateAsync: copy, isPending } = useCloneWatchlistMutation();

  const save = async () => {
    try {
      await copy({ name, publicListId: watchlistData.watchlist_id, known });
    } catch (failure) {
      // the sheet stays, with what was typed
      handleError(failure, { subject: describeWatchlist(name, language) });
      return;
    }
    onChangeName();
    sheet.current?.dismiss();
    toast({ type: 'success', message: value.copy_watchlists_success });
  };

  return (
    <SheetModal
      ref={sheet}
      isVisible
      holdsText
      onDismiss={() => {
        // what is being saved may still fail
        if (!isPending) onChangeName();
        onCancel();
      }}
    >
      <BottomSheetView style={[styles.content, { paddingBottom }]}>
        <SheetText>{value.copy_watchlists_modal_text}</SheetText>
        <View style={styles.name}>
          <FormInput
            type="comment"
            accessibilityLabel={nameWords[language]}
            placeholder={nameWords[language]}
            initialValue={name}
            onChangeText={onChangeName}
          />
        </View>
        <SheetActions
          leaveTitle={value.cancel}
          onLeave={() => sheet.current?.dismiss()}
          action={{ title: value.create, onPress: save, fetching: isPending }}
        />
      </BottomSheetView>
    </SheetModal>
  );
};

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 20, paddingTop: 10 },
  // the field brings a margin of its own
  name: { marginHorizontal: -10 },
});
