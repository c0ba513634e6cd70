import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ChoiceControl } from '@/ui/controls/ChoiceControl';
import { LayoutConstants } from '@/ui/layout/constants';

import type { LockScope } from '../appLock';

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
  return (
    <View style={{ opacity: active ? 1 : 0.5 }}>
      <ChoiceControl
        choices={[
          { name: 'entire', label: value.enter_app },
          { name: 'portfolio', label: value.lock_portfo },
        ]}
        current={scope}
        off={!active}
        onChoose={onChoose}
        width={LayoutConstants.WIDTH - 40}
        height={40}
        activeBackgroundColor={color.COLOR_PRIMARY}
        activeTintColor={color.COLOR_ON_PRIMARY}
      />
    </View>
  );
};
