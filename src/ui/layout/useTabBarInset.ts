import { LayoutConstants } from './constants';

/** The room that a screen above the floating tab bar leaves at the end of its list. */
export const useTabBarInset = () => LayoutConstants.tabbarHeight;
