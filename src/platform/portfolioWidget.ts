import { NativeModules } from 'react-native';

/** The home-screen widget's native side. Builds without the widget lack it, older ones some of its methods. */
type PortfolioWidget = {
  syncAuth?: (accessToken: string, refreshToken: string) => Promise<void>;
  clearAuth?: () => Promise<void>;
  hasAuth?: () => Promise<boolean>;
  reloadAll?: () => Promise<void>;
};

export const getPortfolioWidget = () => (NativeModules.PortfolioWidgetBridge ?? {}) as PortfolioWidget;
