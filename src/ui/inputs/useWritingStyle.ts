import type { TextInputProps } from 'react-native';

import { useDirection } from '@/core/language/direction';

import { getWritingDirection, hasLetters } from '../text/writingDirection';

/** Lets a field's text, or its placeholder, run as its letters do. Figures and codes are no sentences. */
export const useWritingStyle = ({ value, placeholder = '' }: Pick<TextInputProps, 'value' | 'placeholder'>) => {
  const page = useDirection().text.writingDirection;
  const text = value || placeholder;
  return hasLetters(text) && { writingDirection: getWritingDirection(text, page) };
};
