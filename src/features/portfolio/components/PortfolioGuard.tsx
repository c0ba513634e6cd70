import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { UnlockModal } from '@/features/lock';
import { Inert } from '@/platform/Inert';
import { keepLayersClosed } from '@/ui/layout/openLayers';

import { portfolioLock } from '../portfolioLock';
import { usePortfolioLock } from '../usePortfolioLock';

type Props = {
  /** Stays above the keypad. */
  header?: ReactNode;
  children: ReactNode;
};

/** Covers what it holds while the portfolio is locked; what was typed there stays. */
export const PortfolioGuard = ({ header, children }: Props) => {
  const { color } = useTheme();
  const isLocked = usePortfolioLock();
  // the keypad asks for a finger or face as soon as it is there
  const isAsking = useIsFocused() && isLocked;
  // sheets would lie above the cover
  useEffect(() => (isAsking ? keepLayersClosed() : undefined), [isAsking]);

  return (
    <View style={styles.area}>
      <Inert when={isLocked}>{children}</Inert>
      {isLocked && (
        <View style={[styles.cover, { backgroundColor: color.COLOR_SURFACE_100 }]}>
          {header}
          {isAsking && <UnlockModal onUnlock={portfolioLock.open} />}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, zIndex: 2 },
});
