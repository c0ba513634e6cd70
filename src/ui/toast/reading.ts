/** The message on screen, as long as it answers somebody who has not read it yet. */
let answer: string | undefined;
const waiting = new Set<() => void>();

export const beginReading = (message: string) => {
  answer = message;
};

export const endReading = () => {
  answer = undefined;
  const due = [...waiting];
  waiting.clear();
  for (const tell of due) tell();
};

export const isBeingRead = (message: string) => answer === message;

/** For what nobody has asked for: it is told once no answer is being read. Gives the way to take it back. */
export const tellAfterReading = (tell: () => void) => {
  if (answer === undefined) tell();
  else waiting.add(tell);
  return () => void waiting.delete(tell);
};
