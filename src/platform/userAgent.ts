/** The header that names the app to the servers. */
export const userAgentHeader = (userAgent: string): Record<string, string> => ({ 'User-Agent': userAgent });
