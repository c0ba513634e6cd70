/*
 * Offers one sheet with three uses: without a portfolio it creates one, and with a portfolio it
 * renames it or, after a further question, deletes it. The typed name is handed up through
 * onChangeName and comes back as name, so it can outlive the sheet. A successful request runs
 * through finish before the parent hears of a creation or deletion. A failed one skips finish,
 * leaves the draft alone and shows an error.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { FormInput } from '@/ui/inputs/FormInput';
import { SheetActions } from '@/ui/sheets/SheetActions';
import { SheetHeader } from '@/ui/sheets/SheetHeader';
import { type SheetHandle, SheetModal } from '@/ui/sheets/SheetModal';
import { useSheetBottomPadding } from '@/ui/sheets/useSheetBottomPadding';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { PortfoListModel } from '../models';
import { useCreatePortfolioMutation, useDeletePortfolioMutation, useRenamePortfolioMutation } from '../mutations';
import { usePortfoliosBefore } from '../queries';
import { getPortfolioTexts } from '../texts';
import { ConfirmDeletion } from './ConfirmDeletion';

type Props = {
  /** The portfolio to rename or delete; without one the sheet creates one. */
  portfolio?: PortfoListModel;
  /** Belongs to the page, which outlives the sheet. */
  name?: string;
  /** Without a name when nothing is left to save. */
  onChangeName: (name?: string) => void;
  /**
   * null means the creation went through without a record to hand over; the success toast has been
   * asked for by then.
   */
  onCreated: (portfolio: PortfoListModel | null) => void;
  onDeleted: () => void;
  /** The sheet has closed. */
  onClosed: () => void;
};

/** Creates a portfolio, or renames or deletes one. */
export const PortfolioNameSheet = ({ portfolio, name = '', onChangeName, onCreated, onDeleted, onClosed }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const texts = getPortfolioTexts(language);
  const direction = useDirection();
  const toast = useToast();
  const showFailure = useErrorHandler();
  const paddingBottom = useSheetBottomPadding(20);
  const sheet = useRef<SheetHandle>(null);
  // Switches between the form and the question. The form is unmounted meanwhile and on return
  // starts again from name, which holds what was typed.
  const [asksToDelete, setAsksToDelete] = useState(false);
  const create = useCreatePortfolioMutation();
  // The flag is true for creation only, and the result is passed to the create request along with
  // the new name.
  const known = usePortfoliosBefore(!portfolio);
  const rename = useRenamePortfolioMutation();
  const remove = useDeletePortfolioMutation();
  // One flag covers all three requests. It drives the busy state of the action on show and decides
  // what a dismissal does to the draft.
  const isBusy = create.isPending || rename.isPending || remove.isPending;

  // Does nothing once the sheet is gone, so a request that ends after the user has closed it can
  // still go through finish.
  const close = () => sheet.current?.dismiss();
  // Calling onChangeName without a name drops the draft, so that the next opening starts from the
  // saved name and not from old text.
  const finish = (message: string) => {
    onChangeName();
    close();
    toast({ type: 'success', message });
  };

  const save = async () => {
    // A name of nothing but spaces sends no request.
    if (!name.trim()) return;
    try {
      if (portfolio) {
        // mutateAsync rejects on failure, so the line after it is reached only when the rename has
        // succeeded.
        await rename.mutateAsync({ portfolioId: portfolio.id, name });
        finish(value.portfo_edited);
      } else {
        const created = await create.mutateAsync({ name, known });
        finish(value.portfo_created);
        // Comes after finish, so the draft has been dropped before the parent turns to the new
        // portfolio.
        onCreated(created);
      }
    } catch (failure) {
      showFailure(failure, { subject: texts.portfolio(name) });
    }
  };

  // The stored name gets another identifier because name in this component is the text being
  // typed. With "Main" stored and "Mai" typed, a failure speaks of "Main".
  const deletePortfolio = async ({ id, name: deleted }: PortfoListModel) => {
    try {
      await remove.mutateAsync(id);
      finish(value.portfo_deleted);
      onDeleted();
    } catch (failure) {
      showFailure(failure, { subject: texts.portfolio(deleted), task: 'deleted' });
    }
  };

  // Dismissing with no request under way discards the draft. During a request it is kept: if
  // saving fails, the text is there when the sheet is opened again, and if it succeeds, finish
  // clears it.
  return (
    <SheetModal
      ref={sheet}
      isVisible
      holdsText
      onDismiss={() => {
        // what is being saved may still fail
        if (!isBusy) onChangeName();
        // Runs in both cases, so the parent can unmount the sheet even while a request goes on.
        onClosed();
      }}
    >
      <BottomSheetView style={[styles.content, { paddingBottom }]}>
        {portfolio && asksToDelete ? (
          <ConfirmDeletion
            title={value.delete_portfo}
            texts={[texts.askToDelete(portfolio.name), value.delete_portfo_desc]}
            fetching={isBusy}
            onBack={() => setAsksToDelete(false)}
            onCancel={close}
            onDelete={() => deletePortfolio(portfolio)}
          />
        ) : (
          <>
            <View>
              <SheetHeader title={portfolio ? value.edit_portfo : value.addportfolio} />
              {portfolio && (
                <Pressable
                  accessibilityRole="button"
                  onPress={() => setAsksToDelete(true)}
                  style={({ pressed }) => [
                    styles.delete,
                    direction.row,
                    language === 'fa' ? { left: 0 } : { right: 0 },
                    { opacity: pressed ? 0.6 : 1 },
                  ]}
                >
                  <Icons.Delete width={18} height={18} stroke={color.COLOR_CHART_DOWN} />
                  <Text size={13} style={{ color: color.COLOR_CHART_DOWN }}>
                    {value.delete}
                  </Text>
                </Pressable>
              )}
            </View>
            <Text size={13} style={{ color: color.COLOR_TEXT_200, ...direction.align }}>
              {value.name_portfo}
            </Text>
            <View style={[styles.field, { ...direction.row, borderColor: color.COLOR_BORDER_200 }]}>
              <View style={styles.input}>
                <FormInput
                  type="default"
                  accessibilityLabel={value.name_portfo}
                  placeholder={value.name_portfo}
                  initialValue={name}
                  onChangeText={onChangeName}
                />
              </View>
              <Icons.Tab2 width={20} height={20} stroke={color.COLOR_TEXT_200} />
            </View>
            <SheetActions
              leaveTitle={value.close}
              onLeave={close}
              action={{ title: value.save, onPress: save, fetching: isBusy }}
            />
          </>
        )}
      </BottomSheetView>
    </SheetModal>
  );
};

/**
 * The delete button is positioned absolutely and so takes no room from the sheet's header. Its
 * side depends on the language and is set where the button is drawn.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 20 },
  delete: { position: 'absolute', top: -7, height: 44, alignItems: 'center', gap: 6 },
  field: { alignItems: 'center', borderWidth: 1, borderRadius: 8, paddingHorizontal: 8, marginTop: 8 },
  input: { flex: 1, marginHorizontal: -10 },
});
