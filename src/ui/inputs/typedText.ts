import { useEffect, useState } from 'react';

import { getFrontPage } from '../navigation/navigationRef';

/** The pages on which something typed stands now, once for each field. */
const written: string[] = [];

/** Whether leaving the page would lose what somebody has typed there. */
export const holdsTypedText = (page: string) => written.includes(page);

/** For a text field. Gives back what it calls when somebody types. */
export const useTypedText = (text = '') => {
  const [page, setPage] = useState<string>();
  const typedOn = text ? page : undefined;
  useEffect(() => {
    if (!typedOn) return undefined;
    written.push(typedOn);
    return () => void written.splice(written.indexOf(typedOn), 1);
  }, [typedOn]);
  return () => setPage(getFrontPage()?.key);
};
