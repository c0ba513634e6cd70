import { type ComponentProps, useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { SegmentBtn } from './SegmentBtn';

type Props<Choice extends string> = Omit<ComponentProps<typeof SegmentBtn>, 'buttons' | 'currentIndex' | 'onChange'> & {
  choices: { name: Choice; label: string }[];
  current: string;
  onChoose: (choice: Choice) => void;
};

/** A setting of a few values; the highlight follows the setting, whoever changes it. */
export const ChoiceControl = <Choice extends string>({ choices, current, onChoose, ...look }: Props<Choice>) => {
  const index = choices.findIndex(({ name }) => name === current);
  const highlight = useSharedValue(index);
  useEffect(() => highlight.set(index), [highlight, index]);
  return (
    <SegmentBtn
      {...look}
      buttons={choices.map(({ label }, id) => ({ id, label }))}
      currentIndex={highlight}
      onChange={(pressed) => {
        const choice = choices[pressed]?.name;
        if (choice) onChoose(choice);
      }}
    />
  );
};
