import type { ComponentProps } from 'react';
import { TextInput as PlainInput } from 'react-native';

import { useTypedText } from './typedText';

/** The field in which people write: what opens from outside leaves a page that holds their text where it is. */
export const TextInput = ({ onChangeText, ...props }: ComponentProps<typeof PlainInput>) => {
  const noteTyping = useTypedText(props.value);
  return (
    <PlainInput
      {...props}
      onChangeText={(text) => {
        noteTyping();
        onChangeText?.(text);
      }}
    />
  );
};
