import { getPortfolioWidget } from '@/platform/portfolioWidget';

// The home-screen widget signs in with a token pair of its own. Nothing here ever fails, or waits longer than this:
const TIME_OUT = 2500;

export type TokenPair = { accessToken: string; refreshToken: string };

class NativeBridgeTimeoutError extends Error {
  constructor() {
    super('Portfolio widget bridge timed out');
  }
}

const withNativeBridgeTimeout = <Answer>(call: Promise<Answer>) =>
  new Promise<Answer>((resolve, reject) => {
    const timer = setTimeout(() => reject(new NativeBridgeTimeoutError()), TIME_OUT);
    call.then(resolve, reject).finally(() => clearTimeout(timer));
  });

/** What the widget should hold by now. */
let wanted: TokenPair | undefined;

/** Whether the widget took the pair. */
export const syncPortfolioWidgetAuth = async (pair: TokenPair) => {
  const { accessToken, refreshToken } = pair;
  if (!accessToken?.trim() || !refreshToken?.trim()) return false;
  wanted = pair;
  try {
    const call = getPortfolioWidget().syncAuth?.(accessToken, refreshToken);
    if (!call) return false;
    // one that ends after a logout would leave the former user's pair in the widget
    const correct = async () => {
      if (wanted === pair) return;
      if (wanted) await syncPortfolioWidgetAuth(wanted);
      else await clearPortfolioWidgetAuth();
    };
    void call.then(correct, correct);
    await withNativeBridgeTimeout(call);
    return true;
  } catch {
    return false;
  }
};

export const clearPortfolioWidgetAuth = async () => {
  wanted = undefined;
  try {
    const call = getPortfolioWidget().clearAuth?.();
    if (call) await withNativeBridgeTimeout(call);
  } catch {}
};

/** Whether the widget holds a pair; undefined when it does not say. */
export const hasPortfolioWidgetAuth = async () => {
  try {
    const call = getPortfolioWidget().hasAuth?.();
    return call && (await withNativeBridgeTimeout(call));
  } catch {
    return undefined;
  }
};

export const reloadPortfolioWidgets = async () => {
  try {
    await getPortfolioWidget().reloadAll?.();
  } catch {}
};
