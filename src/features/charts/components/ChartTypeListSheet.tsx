/*
 * Turns typed choices into the key and label options of a ChoiceSheet, and the pressed key back
 * into a choice. It holds no state: the caller passes the visibility and the chosen type.
 */
import { useTranlator } from '@/core/language/language';
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet';

type Props<Type extends string> = {
  choices: readonly { type: Type; title: string }[];
  /** The chosen one. */
  type: Type;
  isVisible: boolean;
  onCancel: () => void;
  onConfirm: (type: Type) => void;
};

/** What a chart is to show. */
export const ChartTypeListSheet = <Type extends string>({
  choices,
  type: chosen,
  isVisible,
  onCancel,
  onConfirm,
}: Props<Type>) => {
  const { value } = useTranlator();
  return (
    <ChoiceSheet
      visible={isVisible}
      title={value.selectedChart}
      options={choices.map(({ type, title }) => ({ key: type, label: title }))}
      selectedKey={chosen}
      closeLabel={value.close}
      onSelect={(key) => {
        // The lookup gives the key its Type back without a cast, and an unknown key confirms
        // nothing.
        const choice = choices.find(({ type }) => type === key);
        if (choice) onConfirm(choice.type);
      }}
      onClose={onCancel}
    />
  );
};
