import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  useBottomSheet,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Easing } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { TypedTextKeeper, useTypedTextKeeper } from '../inputs/typedText';
import { useOpenLayer } from '../layout/openLayers';
import { useIsSheetCovered } from './openSheets';
import { useSheetLayer } from './sheetLayer';
import { useIsOutOfSight } from './useIsOutOfSight';

export type SheetHandle = { dismiss: () => void };

type SheetModalProps = Omit<BottomSheetModalProps, 'ref' | 'onDismiss' | 'children'> & {
  ref?: Ref<SheetHandle>;
  /** Opens and closes the sheet. Once the user has closed it, it opens again when this has been off. */
  isVisible: boolean;
  /** People write in it: the lock and pages from outside only cover it. Other sheets are closed by them. */
  holdsText?: boolean;
  /** Called once for each opening, when the sheet begins to close, whatever closes it. Clear `isVisible` in it. */
  onDismiss?: () => void;
  children?: ReactNode;
};

// the library would make the sheet, its handle, its ground and its backdrop one slider each, with English names
const unnamed = { accessible: false, accessibilityRole: null, accessibilityLabel: null } as const;

/** The library's spring ends long after the sheet has gone, and its backdrop takes every touch until then. */
const motion = { duration: 250, easing: Easing.out(Easing.exp) };

const Backdrop = (props: BottomSheetBackdropProps) => {
  const { value } = useTranlator();
  const { close } = useBottomSheet();
  return (
    <BottomSheetBackdrop {...props} {...unnamed} appearsOnIndex={0} disappearsOnIndex={-1} pressBehavior="none">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={value.close}
        onPress={() => close()}
        style={StyleSheet.absoluteFill}
      />
    </BottomSheetBackdrop>
  );
};

const Ground = ({ style }: BottomSheetBackgroundProps) => <View style={[style, styles.ground]} />;

const Handle = (props: BottomSheetHandleProps) => {
  const { color } = useTheme();
  return <BottomSheetHandle {...props} {...unnamed} indicatorStyle={{ backgroundColor: color.COLOR_TEXT_300 }} />;
};

/** The sheet makes room for the keyboard only when a text input names itself its target: this names one for all. */
const KeyboardTarget = () => {
  const { animatedKeyboardState } = useBottomSheetInternal();
  useEffect(() => {
    animatedKeyboardState.set((state) => ({ ...state, target: 1 }));
  }, [animatedKeyboardState]);
  return null;
};

type OpenSheetProps = Omit<SheetModalProps, 'ref' | 'isVisible' | 'onDismiss'> & {
  /** The user or the app's lock has closed it. */
  onEnd: () => void;
};

/** A sheet that opens as it is drawn first, and slides away when it is no longer drawn. */
const OpenSheet = ({ holdsText, onEnd, onAnimate, children, ...props }: OpenSheetProps) => {
  const { color } = useTheme();
  const { height } = useWindowDimensions();
  const modal = useRef<BottomSheetModal>(null);
  const isOpen = useRef(false);
  const isLocked = useRef(false);
  const layer = useSheetLayer(children, useIsSheetCovered());

  useEffect(() => {
    const opened = modal.current;
    isOpen.current = true;
    layer.change({ isClosing: false });
    Keyboard.dismiss();
    opened?.present();
    return () => {
      isOpen.current = false;
      layer.change({ isClosing: true });
      opened?.dismiss(isLocked.current ? { duration: 0 } : undefined);
    };
  }, [layer]);

  // the library tells of the end of a sheet that another one may have followed already
  const end = () => {
    if (isOpen.current) onEnd();
  };
  useOpenLayer({
    open: true,
    onBack: end,
    onLock: () => {
      isLocked.current = true;
      if (!holdsText) end();
    },
  });

  return (
    <BottomSheetModal
      {...unnamed}
      animationConfigs={motion}
      backdropComponent={Backdrop}
      backgroundComponent={Ground}
      backgroundStyle={{ backgroundColor: color.COLOR_SURFACE_100, borderRadius: 20 }}
      containerComponent={layer.Container}
      handleComponent={Handle}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      maxDynamicContentSize={height * 0.9}
      // on top of the sheet that opened it, which else closes for good
      stackBehavior="push"
      {...props}
      ref={modal}
      onAnimate={(from, to, ...positions) => {
        if (to < 0) end();
        onAnimate?.(from, to, ...positions);
      }}
      onDismiss={end}
    >
      <KeyboardTarget />
      {layer.content}
    </BottomSheetModal>
  );
};

/** Is drawn again when the app is unlocked, or when its page is in front again. */
const ReturningSheet = ({ children, ...props }: OpenSheetProps) => {
  const noteTyping = useTypedTextKeeper();
  if (useIsOutOfSight()) return null;
  return (
    <OpenSheet {...props}>
      <TypedTextKeeper value={noteTyping}>{children}</TypedTextKeeper>
    </OpenSheet>
  );
};

/** A bottom sheet in the app's look. The back button closes it. */
export const SheetModal = ({ ref, isVisible, onDismiss, ...props }: SheetModalProps) => {
  const [hasEnded, setHasEnded] = useState(false);
  if (hasEnded && !isVisible) setHasEnded(false);
  const isOpen = isVisible && !hasEnded;
  const wasOpen = useRef(false);

  const end = () => setHasEnded(true);
  useImperativeHandle(ref, () => ({ dismiss: end }));

  const tellEnd = useEffectEvent(() => onDismiss?.());
  useEffect(() => {
    if (wasOpen.current && !isOpen) tellEnd();
    wasOpen.current = isOpen;
  }, [isOpen]);

  const Sheet = props.holdsText ? ReturningSheet : OpenSheet;
  return isOpen && <Sheet {...props} onEnd={end} />;
};

const styles = StyleSheet.create({ ground: { pointerEvents: 'none' } });
