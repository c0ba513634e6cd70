import { useEffect } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { SegmentBtn } from '@/ui/controls/SegmentBtn';
import { LayoutConstants } from '@/ui/layout/constants';

import type { LockScope } from '../appLock';

const scopes: LockScope[] = ['entire', 'portfolio'];

type Props = {
  /** Without a PIN there is nothing to choose. */
  active: boolean;
  scope: LockScope;
  onChoose: (scope: LockScope) => void;
};

/** What the PIN guards. */
export const RadioSelector = ({ active, scope, onChoose }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const index = scopes.indexOf(scope);
  const highlight = useSharedValue(index);
  useEffect(() => highlight.set(index), [highlight, index]);
  return (
    <View aria-disabled={!active} style={{ opacity: active ? 1 : 0.5, pointerEvents: active ? 'auto' : 'none' }}>
      <SegmentBtn
        buttons={[
          { id: 0, label: value.enter_app },
          { id: 1, label: value.lock_portfo },
        ]}
        width={LayoutConstants.WIDTH - 40}
        height={40}
        currentIndex={highlight}
        activeBackgroundColor={color.COLOR_PRIMARY}
        activeTintColor={color.COLOR_ON_PRIMARY}
        onChange={(pressed) => onChoose(scopes[pressed] ?? 'entire')}
      />
    </View>
  );
};
