import { RefreshControl, type RefreshControlProps } from 'react-native';

import { useTheme } from '@/core/theme/theme';

type Props = Omit<RefreshControlProps, 'onRefresh'> & { onRefresh: () => unknown };

/** A list's `refreshControl` in the app's colours: give it what `usePullRefresh` returns. */
export const PullRefreshControl = ({ onRefresh, ...props }: Props) => {
  const { color } = useTheme();
  return (
    <RefreshControl
      colors={[color.COLOR_PRIMARY]}
      tintColor={color.COLOR_PRIMARY}
      progressBackgroundColor={color.COLOR_SURFACE_300}
      onRefresh={() => void onRefresh()}
      {...props}
    />
  );
};
