/*
 * Lets the user replace their password by typing the current one once and the new one twice. The
 * typed text gathers in one form object, which is checked locally when the user submits, and a
 * request goes out once no field has an error and the new password differs from the current one.
 * Success sets a done flag that leads back to the former screen, while a failure goes to the error
 * handler and leaves the form as it was.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { getStatus } from '@/data/requests/errors';
import { AuthButton } from '@/ui/controls/AuthButton';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Icons } from '@/ui/icons/Icons';
import { FormContainer } from '@/ui/inputs/FormContainer';
import { FormInput } from '@/ui/inputs/FormInput';
import { Container } from '@/ui/layout/Container';
import { useLeaveWhenDone } from '@/ui/navigation/useLeaveWhenDone';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { FormPicture } from '../components/FormPicture';
import { useChangePasswordMutation } from '../mutations';
import { checkPasswordForm, type PasswordErrors, type PasswordForm } from '../newPassword';

/**
 * Each name is a key of both the form and its errors, and each title is a key of the translations.
 * `as const` keeps them as literal types, so these lookups stay checked by the compiler.
 */
const fields = [
  { name: 'current', title: 'current_pass', autoComplete: 'current-password', maxLength: 30 },
  { name: 'next', title: 'new_pass', autoComplete: 'new-password' },
  { name: 'repeated', title: 'repeat_new_pass', autoComplete: 'new-password', returnKeyType: 'go' },
] as const;

export const ChangePassword = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value } = useTranlator();
  const toast = useToast();
  const handleError = useErrorHandler({ hidesServerFault: true });
  const change = useChangePasswordMutation();
  const [form, setForm] = useState<PasswordForm>({});
  const [errors, setErrors] = useState<PasswordErrors>({});
  const [isDone, setDone] = useState(false);

  useLeaveWhenDone(isDone, navigation.goBack);

  const submit = useSinglePress(async () => {
    const found = checkPasswordForm(form);
    // Stored even when nothing was found, so an empty result also removes the errors of an earlier
    // attempt.
    setErrors(found);
    const { current = '', next = '' } = form;
    if (Object.keys(found).length) return;
    // Belongs to no single field, so it is told by a toast. It comes after the field check, so two
    // empty passwords that the check has reported don't get here.
    if (current === next) {
      toast({ type: 'warning', message: value.equal_change_pass_error });
      return;
    }
    try {
      await change.mutateAsync({ oldPassword: current, newPassword: next });
      // Reached only when the request has resolved. The flag also keeps the form in its sending
      // state and the button inactive after `isPending` has fallen back to false.
      setDone(true);
    } catch (failure) {
      // A 400 is told as a wrong password in the user's language; other failures reach the handler
      // unchanged.
      const reason = getStatus(failure) === 400 ? { message: value.wrong_pass } : failure;
      handleError(reason, { subject: value.new_pass });
    }
  }, change.isPending);

  return (
    <Container>
      <HeaderBack transparent navigation={navigation} title={value.change_pass} />
      <FormContainer isSending={change.isPending || isDone}>
        <FormPicture icon="Password" />
        <View style={{ paddingHorizontal: 10 }}>
          {fields.map(({ name, title, ...input }) => (
            <FormInput
              key={name}
              {...input}
              type="comment"
              latinDigits
              title={value[title]}
              backgroundColor={color.COLOR_SURFACE_200}
              textAlign="center"
              secureTextEntry
              autoCapitalize="none"
              onSubmitEditing={name === 'repeated' ? submit : undefined}
              initialValue={form[name] ?? ''}
              onChangeText={(text) => {
                // Built from the former state, so changes to two fields in quick succession don't
                // overwrite each other.
                setForm((former) => ({ ...former, [name]: text }));
                // Typing in one field clears the errors of all three, since a message may depend
                // on two of them.
                setErrors({});
              }}
              error={errors[name] && value[errors[name]]}
              renderIcon={() => <Icons.Password width={20} height={20} stroke={color.COLOR_TEXT_200} />}
            />
          ))}
        </View>
        <View style={{ paddingHorizontal: 20, paddingTop: 32 }}>
          <AuthButton title={value.confirm} loading={change.isPending} active={!isDone} onPress={submit} />
        </View>
      </FormContainer>
    </Container>
  );
};
