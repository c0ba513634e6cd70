import { TabBarLayoutContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';

/** The room that a tab leaves at its end for the floating tab bar, promotion included; 0 on pages without the bar. */
export const useTabBarInset = () => use(TabBarLayoutContext)?.height ?? 0;
