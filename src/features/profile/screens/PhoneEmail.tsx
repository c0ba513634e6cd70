/*
 * Walks through two steps on one screen, with a single submit action that serves both. The first
 * step cleans the typed address, has a code sent to it and locks the field; the second confirms
 * that address with the code. Both steps share one mutation, whose request carries a code only in
 * the second. After a confirmation the profile is fetched again before the done flag leads back,
 * and failures of either step end up in the same error handler.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { cleanAddress } from '@/core/utils/contactAddress';
import { getStatus } from '@/data/requests/errors';
import { AuthButton } from '@/ui/controls/AuthButton';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Icons } from '@/ui/icons/Icons';
import { FormContainer } from '@/ui/inputs/FormContainer';
import { FormInput } from '@/ui/inputs/FormInput';
import { Container } from '@/ui/layout/Container';
import type { Routes } from '@/ui/navigation/routes';
import { useLeaveWhenDone } from '@/ui/navigation/useLeaveWhenDone';
import { CodeField } from '@/ui/oneTimeCode/CodeField';
import { CODE_LENGTH } from '@/ui/oneTimeCode/readCode';
import { ResendRow } from '@/ui/oneTimeCode/ResendRow';
import { useCountdown } from '@/ui/oneTimeCode/useCountdown';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { FormPicture } from '../components/FormPicture';
import { isContact } from '../contact';
import { useVerifyPhoneEmailMutation } from '../mutations';
import { refetchProfile } from '../queries';
import { useContactConfirmation } from '../useContactConfirmation';

/**
 * Keys of the translations for the header, chosen by kind and by whether an address is being
 * replaced: phone with `edit` set gives "change_phone".
 */
const titles = {
  email: { add: 'add_email', change: 'change_email' },
  phone: { add: 'add_phone', change: 'change_phone' },
} as const;

/** Adds or changes an e-mail address or phone number: first the address, then the code that was sent there. */
export const PhoneEmail = () => {
  const navigation = useNavigation();
  const { type, edit } = useRoute<RouteProp<Routes, 'PhoneEmail'>>().params;
  // Whatever isn't "email" counts as a phone number, so the lookups below have an entry for every
  // parameter.
  const kind = type === 'email' ? 'email' : 'phone';
  const icon = kind === 'email' ? 'Email' : 'Mobile';
  const { color } = useTheme();
  const { value } = useTranlator();
  const handleError = useErrorHandler({ hidesServerFault: true });
  const queryClient = useQueryClient();
  const verify = useVerifyPhoneEmailMutation();
  // A second instance of the same mutation, so that sending again has its own pending state: it
  // shows in the resend row without putting the whole form and its main button into the sending
  // state.
  const sendAgain = useVerifyPhoneEmailMutation();
  const countdown = useCountdown();
  // The countdown is stopped when a code turns out to be used up, as waiting for it has no more
  // point.
  const confirmContact = useContactConfirmation(countdown.stop);
  const [address, setAddress] = useState('');
  const [code, setCode] = useState('');
  const [isCodeStep, setCodeStep] = useState(false);
  const [isDone, setDone] = useState(false);

  useLeaveWhenDone(isDone, navigation.goBack);

  const askForCode = async () => {
    const phoneEmail = cleanAddress(address);
    // The cleaned address replaces the typed one, because confirming and resending read it from
    // the state and must name exactly the address the code went to.
    setAddress(phoneEmail);
    await verify.mutateAsync({ phoneEmail });
    // Only after the request has resolved: a failure leaves by the exception, so the user stays at
    // the address step and can correct it.
    countdown.restart();
    setCodeStep(true);
  };
  const confirm = async () => {
    // Handed over as a function, since `confirmContact` has to start watching the code before the
    // request goes out. It may also resolve after a failed request, when the profile already shows
    // the new address.
    const request = () => verify.mutateAsync({ phoneEmail: address, edit, code });
    await confirmContact({ kind, address, code, request });
    // the change stands, whether or not the profile can be fetched now
    await refetchProfile(queryClient).catch(() => {});
    // Set after the fetch has settled, so the former screen is not returned to while the profile
    // is still being fetched.
    setDone(true);
  };
  // What the current step needs: a code of full length, or an address that is valid for its kind.
  const isComplete = isCodeStep ? code.length === CODE_LENGTH : isContact(kind, address);
  const submit = useSinglePress(async () => {
    // The button is inactive in these cases, but the keyboard's submit key calls this function
    // directly.
    if (!isComplete || isDone) return;
    try {
      await (isCodeStep ? confirm() : askForCode());
    } catch (failure) {
      // `isCodeStep` is the value from the render in which submit was pressed, so the message fits
      // the step that failed.
      handleError(failure, { subject: value.active_code, task: isCodeStep ? 'accepted' : 'sent' });
    }
  }, verify.isPending);

  const resend = async () => {
    // Starts with the press and not with the answer, unlike the first sending, so the countdown
    // runs even if this request fails.
    countdown.restart();
    try {
      await sendAgain.mutateAsync({ phoneEmail: address });
    } catch (failure) {
      // A 400 is told as a wrong number; other failures are passed on as they are.
      const reason = getStatus(failure) === 400 ? { message: value.wrong_number } : failure;
      handleError(reason, { subject: value.active_code, task: 'sent' });
    }
  };

  const Icon = Icons[icon];
  return (
    <Container>
      <HeaderBack transparent navigation={navigation} title={value[titles[kind][edit ? 'change' : 'add']]} />
      <FormContainer isSending={verify.isPending || isDone}>
        <FormPicture icon={icon} />
        <View style={{ paddingHorizontal: 10 }}>
          <FormInput
            type="comment"
            latinDigits
            title={value[kind === 'email' ? 'email' : 'mobile'].trim()}
            backgroundColor={color.COLOR_SURFACE_200}
            textAlign="center"
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="go"
            onSubmitEditing={submit}
            initialValue={address}
            onChangeText={(text) => setAddress(text.replace(/\s/g, ''))}
            editable={!isCodeStep}
            renderIcon={() => <Icon width={20} height={20} stroke={color.COLOR_TEXT_200} />}
          />
          {isCodeStep && (
            <>
              <CodeField title={value.active_code} value={code} onChange={setCode} onSubmit={submit} />
              <ResendRow left={countdown.left} isSending={sendAgain.isPending} onResend={resend} />
            </>
          )}
        </View>
        <View style={{ paddingHorizontal: 20, paddingTop: 32 }}>
          <AuthButton
            title={isCodeStep ? value.confirm : value.get_active_code}
            active={isComplete && !isDone}
            loading={verify.isPending}
            onPress={submit}
          />
        </View>
      </FormContainer>
    </Container>
  );
};
