import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';

import { SheetActions } from './SheetActions';
import { SheetHeader } from './SheetHeader';
import { SheetModal } from './SheetModal';
import { useSheetBottomPadding } from './useSheetBottomPadding';

type Props = {
  title: string;
  /** The share of the screen that it takes, such as "50%". */
  height: string;
  /** Adds to the list; the sheet closes first. */
  create?: { title: string; onPress: () => void };
  onClosed: () => void;
  /** The list; a choice closes the sheet. */
  children: (close: () => void) => ReactNode;
};

/** Opens as soon as it is drawn, with a list to choose from. */
export const ListSheet = ({ title, height, create, onClosed, children }: Props) => {
  const { value } = useTranlator();
  const paddingBottom = useSheetBottomPadding(20);
  const [isOpen, setIsOpen] = useState(true);
  // no state: the sheet may tell of its end with an operation from before
  const wantsNew = useRef(false);
  const close = () => setIsOpen(false);

  return (
    <SheetModal
      isVisible={isOpen}
      enableDynamicSizing={false}
      snapPoints={[height]}
      onDismiss={() => {
        onClosed();
        if (wantsNew.current) create?.onPress();
      }}
    >
      <View style={[styles.content, { paddingBottom }]}>
        <SheetHeader title={title} />
        {children(close)}
        <SheetActions
          leaveTitle={value.close}
          onLeave={close}
          action={
            create && {
              title: create.title,
              onPress: () => {
                wantsNew.current = true;
                close();
              },
            }
          }
        />
      </View>
    </SheetModal>
  );
};

const styles = StyleSheet.create({ content: { flex: 1, paddingHorizontal: 20 } });
