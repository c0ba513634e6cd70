/*
 * Keeps the typed text, checks it on submit and requests a code for it. Success fills `sent`, and
 * from there useLeaveWhenDone opens the code page with the address, its kind and the time of
 * sending. The Google button takes another way, through useGoogleLogin, and needs no address. Both
 * requests take their signal from the same getSignal, so they end with this screen.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import {
  type AddressError,
  type AddressKind,
  checkSignInAddress,
  cleanAddress,
  detectAddressKind,
  isReservedNumber,
  toSignInAddress,
} from '@/core/utils/contactAddress';
import { AuthButton } from '@/ui/controls/AuthButton';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import type { Routes } from '@/ui/navigation/routes';
import { useLeaveWhenDone } from '@/ui/navigation/useLeaveWhenDone';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { AddressField } from '../components/AddressField';
import { GoogleButton } from '../components/GoogleButton';
import { SignInFrame } from '../components/SignInFrame';
import { useLoginMutation } from '../mutations';
import { useGoogleLogin } from '../useGoogleLogin';
import { useScreenSignal } from '../useScreenSignal';

/** Asks for a phone number or an e-mail address, and has a code sent there. */
export const Login = () => {
  const navigation = useNavigation();
  const intro = useRoute<RouteProp<Routes, 'Login'>>().params?.intro;
  const { value } = useTranlator();
  const handleError = useErrorHandler({ isSigningIn: true });
  const getSignal = useScreenSignal();
  const sendCode = useLoginMutation();
  const google = useGoogleLogin(getSignal);

  const [text, setText] = useState('');
  const [kind, setKind] = useState<AddressKind>();
  // A key into the translated texts, looked up at render, so the message follows the language.
  const [error, setError] = useState<AddressError>();
  /** Where the last code went, until the page for it is open. */
  const [sent, setSent] = useState<Routes['OTP']>();

  // `sent` is cleared first, so that coming back here does not open the code page again. The
  // constant of this render still holds the value for the navigation.
  useLeaveWhenDone(sent !== undefined, () => {
    setSent(undefined);
    if (sent) navigation.navigate('OTP', sent);
  });

  // An edit removes the old error at once. An emptied field skips the detection, so the icon of
  // the last kind stays lit.
  const changeText = (next: string) => {
    setText(next);
    setError(undefined);
    if (next) setKind(detectAddressKind(cleanAddress(next)));
  };

  // The checks run on the cleaned text and end before a request is made. A reserved number stops
  // without a message; a failed check shows its error; a passed one clears the error of an earlier
  // try.
  const submit = useSinglePress(async () => {
    const address = cleanAddress(text);
    if (isReservedNumber(address)) return;
    const verdict = checkSignInAddress(address);
    setError(verdict.error);
    if (verdict.error) return;
    // The field then shows the address as it was sent.
    setText(address);
    try {
      await sendCode.mutateAsync({ address: toSignInAddress(verdict.kind, address), signal: getSignal() });
      // Passes on the cleaned text and its kind, not the form made for the service: OTP shows the
      // text and converts it again. sentAt lets the countdown there start from the sending and not
      // from the opening of the page.
      setSent({ val: address, type: verdict.kind, sentAt: Date.now(), ...(intro && { intro }) });
    } catch (failure) {
      handleError(failure, { subject: value.active_code, task: 'sent' });
    }
  }, sendCode.isPending);

  return (
    <SignInFrame
      isLogin
      intro={intro}
      field={
        <AddressField value={text} onChange={changeText} onSubmit={submit} kind={kind} error={error && value[error]} />
      }
      buttons={
        <>
          <AuthButton
            title={value.login}
            loading={sendCode.isPending}
            loadingTitle={value.sendingCode}
            onPress={submit}
          />
          <GoogleButton title={value.google} loading={google.isPending} onPress={google.signIn} />
        </>
      }
    />
  );
};
