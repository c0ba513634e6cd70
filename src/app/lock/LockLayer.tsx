import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { UnlockModal } from '@/features/lock';
import { onBackButton } from '@/platform/backButton';
import { navigationRef } from '@/ui/navigation/navigationRef';

const swallowBackButton = () => {
  let release = onBackButton(() => true);
  // whoever asked last hears the button first: pages that open under the lock must not get ahead of it
  const takeAgain = () => {
    release();
    release = onBackButton(() => true);
  };
  const timer = setTimeout(takeAgain, 0);
  const unsubscribe = navigationRef.addListener('state', takeAgain);
  return () => {
    clearTimeout(timer);
    unsubscribe();
    release();
  };
};

/** Covers the whole app until its owner is recognised. */
export const LockLayer = ({ onUnlock }: { onUnlock: (isUnlocked: boolean) => void }) => {
  useEffect(swallowBackButton, []);
  return (
    <View style={StyleSheet.absoluteFill}>
      <UnlockModal onUnlock={onUnlock} />
    </View>
  );
};
