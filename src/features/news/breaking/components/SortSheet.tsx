import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useFilterQuery } from '@/data/remoteConfig';
import { readList, readRecord, readText } from '@/data/requests/readers';
import { selectedState } from '@/platform/selectedState';
import { Icons } from '@/ui/icons/Icons';
import { SortingModeSheet } from '@/ui/sheets/SortingModeSheet';
import { Text } from '@/ui/text/Text';

const readOption = (value: unknown) => {
  const sent = readRecord(value);
  return { value: readText(sent.value), en: readText(sent.name), fa: readText(sent.fa_name) };
};

type Props = { isVisible: boolean; onClose: () => void; onApply: (sort: string) => void };

/** The orders that the server knows. What is picked counts once it is applied. */
export const SortSheet = ({ isVisible, onClose, onApply }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const [picked, setPicked] = useState<number>();
  const options = readList(useFilterQuery().data?.breaking_news_sort, readOption);

  return (
    <SortingModeSheet
      isVisible={isVisible}
      title={value.sorting_title}
      confirmTitle={value.sorting_action_title}
      onCancel={onClose}
      onConfirm={() => onApply(picked === undefined ? '' : (options[picked]?.value ?? ''))}
      confirmCodeForm={options.map((option, index) => {
        const isPicked = index === (picked ?? 0);
        const Mark = isPicked ? Icons.Radio_On : Icons.Radio_Off;
        return (
          <Pressable
            key={option.value}
            accessibilityRole="button"
            {...selectedState(isPicked)}
            onPress={() => setPicked(index)}
            style={[styles.option, direction.row]}
          >
            <Mark width={16} height={16} stroke={isPicked ? color.COLOR_PRIMARY : color.COLOR_BORDER_200} />
            <Text style={{ color: color.COLOR_TEXT_300 }}>{option[language]}</Text>
          </Pressable>
        );
      })}
    />
  );
};

const styles = StyleSheet.create({ option: { height: 48, alignItems: 'center', gap: 10 } });
