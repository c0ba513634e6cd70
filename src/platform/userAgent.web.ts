/** Browsers send their own and refuse any other. */
export const userAgentHeader = (_userAgent: string): Record<string, string> => ({});
