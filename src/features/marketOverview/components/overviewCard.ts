/** The frame of the index charts and what belongs to them. */
export const overviewCard = { marginHorizontal: 16, borderWidth: 1, borderRadius: 12 } as const;
