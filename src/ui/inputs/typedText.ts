import { createContext, use, useEffect, useState } from 'react';

import { getFrontPage } from '../navigation/navigationRef';

/** The pages on which something typed stands now, once for each field. */
const written: string[] = [];

/** Whether leaving the page would lose what somebody has typed there. */
export const holdsTypedText = (page: string) => written.includes(page);

const useMark = (page?: string) =>
  useEffect(() => {
    if (!page) return undefined;
    written.push(page);
    return () => void written.splice(written.indexOf(page), 1);
  }, [page]);

type NotePage = (page?: string) => void;

/** Of what keeps the mark for its fields, which go for a while and come back with their text. */
export const TypedTextKeeper = createContext<NotePage | undefined>(undefined);

export const useTypedTextKeeper = (): NotePage => {
  const [page, setPage] = useState<string>();
  useMark(page);
  return setPage;
};

/** For a text field. Gives back what it calls when somebody types. */
export const useTypedText = (text = '') => {
  const [page, setPage] = useState<string>();
  const keep = use(TypedTextKeeper) ?? setPage;
  useMark(text ? page : undefined);
  return () => keep(getFrontPage()?.key);
};
