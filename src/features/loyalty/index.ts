// PLACEHOLDER
export const useStickyBannerQuery = (): { data?: unknown } => ({});
