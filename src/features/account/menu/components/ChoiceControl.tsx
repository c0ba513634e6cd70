import { useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { SegmentBtn } from '@/ui/controls/SegmentBtn';

type Props<Choice extends string> = {
  choices: { name: Choice; label: string }[];
  current: string;
  onChoose: (choice: Choice) => void;
  width: number;
};

/** A setting of a few values; the highlight follows the setting, whoever changes it. */
export const ChoiceControl = <Choice extends string>({ choices, current, onChoose, width }: Props<Choice>) => {
  const index = choices.findIndex(({ name }) => name === current);
  const highlight = useSharedValue(index);
  useEffect(() => highlight.set(index), [highlight, index]);
  return (
    <SegmentBtn
      buttons={choices.map(({ label }, id) => ({ id, label }))}
      width={width}
      height={32}
      noMargin
      currentIndex={highlight}
      onChange={(pressed) => {
        const choice = choices[pressed]?.name;
        if (choice && choice !== current) onChoose(choice);
      }}
    />
  );
};
