import type { Ref } from 'react';
import { Pressable, StyleSheet, type TextInputInstance } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import { Icons } from '@/ui/icons/Icons';
import { FormInput } from '@/ui/inputs/FormInput';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

import type { ContactKind } from '../contact';

type Props = {
  ref: Ref<TextInputInstance>;
  kind: ContactKind;
  value: string;
  onChange: (text: string) => void;
  editable: boolean;
  /** What stands in the field can be confirmed by a code. */
  canSendCode: boolean;
  isSending: boolean;
  onSendCode: () => unknown;
  /** Left out where there is nothing yet to change. */
  onEdit?: () => void;
};

const looks = {
  email: { title: 'email', Icon: Icons.Email, keyboardType: 'email-address', autoComplete: 'email', maxLength: 254 },
  phone: { title: 'mobile_number', Icon: Icons.Mobile, keyboardType: 'phone-pad', autoComplete: 'tel' },
} as const;

/** The e-mail address or phone number: read-only until its pencil is pressed, then with a button that sends a code. */
export const ContactField = ({
  ref,
  kind,
  value,
  onChange,
  editable,
  canSendCode,
  isSending,
  onSendCode,
  onEdit,
}: Props) => {
  const { color } = useTheme();
  const { value: texts } = useTranlator();
  const { title, Icon, ...input } = looks[kind];
  const sendCode = useSinglePress(onSendCode, isSending);

  const action = () => {
    if (canSendCode) {
      return (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={texts.send_code}
          aria-busy={isSending}
          hitSlop={6}
          onPress={() => void sendCode()}
          style={[styles.send, { backgroundColor: color.COLOR_PRIMARY }]}
        >
          {isSending ? (
            <LogoLoader size={20} color={color.COLOR_ON_PRIMARY} />
          ) : (
            <Text size={12} style={{ color: color.COLOR_ON_PRIMARY }}>
              {texts.send_code}
            </Text>
          )}
        </Pressable>
      );
    }
    return onEdit ? (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${texts.edit} ${texts[title]}`}
        onPress={onEdit}
        style={styles.pencil}
      >
        <Icons.EditForm width={20} height={20} stroke={color.COLOR_PRIMARY} />
      </Pressable>
    ) : null;
  };

  return (
    <FormInput
      ref={ref}
      type="comment"
      latinDigits
      title={texts[title]}
      placeholder={kind === 'phone' ? '09___________' : undefined}
      backgroundColor={color.COLOR_SURFACE_200}
      textAlign="left"
      initialValue={value}
      onChangeText={(text) => onChange(text.replace(/\s/g, ''))}
      editable={editable}
      autoCapitalize="none"
      autoCorrect={false}
      {...input}
      renderIcon={() => <Icon width={20} height={20} stroke={color.COLOR_TEXT_200} />}
      btn={action()}
    />
  );
};

const styles = StyleSheet.create({
  send: {
    minWidth: 76,
    height: 34,
    borderRadius: 8,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pencil: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
