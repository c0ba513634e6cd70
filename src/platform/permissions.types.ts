/** The texts with which Android explains why it asks. */
export type Rationale = { title: string; message: string; buttonPositive: string; buttonNegative?: string };
