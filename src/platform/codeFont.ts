/** The system's typeface for code. */
export const codeFont = 'monospace';
