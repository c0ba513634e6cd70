let isReading = false;
const waiting = new Set<() => void>();

/** Whether the message on screen answers somebody, and they have not read it yet. */
export const setReading = (reading: boolean) => {
  isReading = reading;
  if (reading) return;
  const due = [...waiting];
  waiting.clear();
  for (const tell of due) tell();
};

/** For what nobody has asked for: it is told once no answer is being read. Gives the way to take it back. */
export const tellAfterReading = (tell: () => void) => {
  if (isReading) waiting.add(tell);
  else tell();
  return () => void waiting.delete(tell);
};
