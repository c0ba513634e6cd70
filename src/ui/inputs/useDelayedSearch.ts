import { useEffect, useRef, useState } from 'react';

/** What is typed, and the same text as a search once the typing rests. An emptied field ends the search at once. */
export const useDelayedSearch = (restMs = 400) => {
  const [text, setText] = useState('');
  const [search, setSearch] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const onChangeText = (typed: string) => {
    setText(typed);
    clearTimeout(timer.current);
    if (typed) timer.current = setTimeout(() => setSearch(typed), restMs);
    else setSearch('');
  };
  return { text, search, onChangeText };
};
