import { NavigationContext } from '@react-navigation/native';
import { use, useCallback } from 'react';

/** Gives the function that adds to a message what it is about, once its reader has left the page or has another one above it. */
export const useNamedMessage = () => {
  const page = use(NavigationContext);
  return useCallback(
    (subject: string, message: string) => (page?.isFocused() === false ? `${subject}: ${message}` : message),
    [page],
  );
};
