import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { FormInput } from '@/ui/inputs/FormInput';

type Props = { value: string; onChange: (name: string) => void };

/** The name that others see. */
export const NameField = ({ value, onChange }: Props) => {
  const { color } = useTheme();
  const { value: texts } = useTranlator();
  return (
    <FormInput
      type="comment"
      title={texts.username}
      backgroundColor={color.COLOR_SURFACE_200}
      initialValue={value}
      onChangeText={onChange}
      maxLength={30}
      autoComplete="name"
      renderIcon={() => <Icons.User width={20} height={20} stroke={color.COLOR_TEXT_200} />}
    />
  );
};
