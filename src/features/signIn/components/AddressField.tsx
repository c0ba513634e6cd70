import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { AddressKind } from '@/core/utils/contactAddress';
import { Icons } from '@/ui/icons/Icons';
import { FormInput } from '@/ui/inputs/FormInput';

type Props = {
  value: string;
  onChange: (text: string) => void;
  /** The keyboard's own way on. */
  onSubmit: () => unknown;
  /** What the text was recognised as: its icon lights up. */
  kind?: AddressKind;
  error?: string;
};

/** The field for a phone number or an e-mail address. */
export const AddressField = ({ value, onChange, onSubmit, kind, error }: Props) => {
  const { color } = useTheme();
  const { value: texts } = useTranlator();
  const icon = (name: AddressKind) => ({
    width: 20,
    height: 20,
    stroke: kind === name ? color.COLOR_PRIMARY : color.COLOR_TEXT_200,
  });
  return (
    <FormInput
      type="comment"
      latinDigits
      title={texts.mobile_or_email}
      placeholder={texts.inEnlish}
      backgroundColor={color.COLOR_SURFACE_200}
      textAlign="left"
      initialValue={value}
      // neither has spaces, but keyboards add one after a suggestion
      onChangeText={(text) => onChange(text.replace(/\s/g, ''))}
      error={error}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="username"
      keyboardType="email-address"
      returnKeyType="go"
      onSubmitEditing={onSubmit}
      iconSize={20}
      renderIcon={() => <Icons.Mobile {...icon('mobile')} />}
      renderIcon2={() => <Icons.Email {...icon('email')} />}
    />
  );
};
