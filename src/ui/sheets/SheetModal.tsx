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

import { useOpenLayer } from '../layout/openLayers';
import { LiveContent, useLiveContent } from './liveContent';
import { useCountSheet } from './openSheets';

export type SheetHandle = { dismiss: () => void };

export type SheetModalProps = Omit<BottomSheetModalProps, 'ref' | 'children'> & {
  ref?: Ref<SheetHandle>;
  /** Opens and closes the sheet. Once the user has closed it, it opens again when this has been off. */
  isVisible: boolean;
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

/** A bottom sheet in the app's look. The back button and the app's lock close it. */
export const SheetModal = ({ ref, isVisible, onAnimate, onChange, onDismiss, children, ...props }: SheetModalProps) => {
  const { color } = useTheme();
  const { height } = useWindowDimensions();
  const sheet = useRef<BottomSheetModal>(null);
  const [phase, setPhase] = useState<'closed' | 'opening' | 'open'>('closed');
  const open = phase !== 'closed';
  const [ended, setEnded] = useState<'smoothly' | 'at once'>();
  if (ended && !isVisible) setEnded(undefined);
  const isWanted = isVisible && !ended;
  const content = useLiveContent(children);

  const dismiss = () => setEnded('smoothly');
  useImperativeHandle(ref, () => ({ dismiss }));

  useEffect(() => {
    if (!isVisible) return;
    Keyboard.dismiss();
    sheet.current?.present();
  }, [isVisible]);

  const close = useEffectEvent(() => sheet.current?.dismiss(ended === 'at once' ? { duration: 0 } : undefined));
  useEffect(() => {
    // not before it has begun to open, or it could never be presented again; and once more when it is open, for the
    // library overlooks who closes a sheet that has not moved yet
    if (phase !== 'closed' && !isWanted) close();
  }, [phase, isWanted]);

  useCountSheet(open);
  useOpenLayer({
    // from the first moment: the back button would else close what lies below
    open: open || isWanted,
    onBack: dismiss,
    onLock: () => setEnded('at once'),
  });

  return (
    <BottomSheetModal
      {...unnamed}
      animationConfigs={motion}
      backdropComponent={Backdrop}
      backgroundComponent={Ground}
      backgroundStyle={{ backgroundColor: color.COLOR_SURFACE_100, borderRadius: 20 }}
      handleComponent={Handle}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      maxDynamicContentSize={height * 0.9}
      // on top of the sheet that opened it, which else closes for good
      stackBehavior="push"
      {...props}
      ref={sheet}
      onAnimate={(from, to, ...positions) => {
        if (to >= 0) setPhase((current) => (current === 'closed' ? 'opening' : current));
        onAnimate?.(from, to, ...positions);
      }}
      onChange={(index, ...position) => {
        setPhase(index >= 0 ? 'open' : 'closed');
        onChange?.(index, ...position);
      }}
      onDismiss={() => {
        setPhase('closed');
        setEnded('smoothly');
        onDismiss?.();
      }}
    >
      <KeyboardTarget />
      <LiveContent content={content} />
    </BottomSheetModal>
  );
};

const styles = StyleSheet.create({ ground: { pointerEvents: 'none' } });
