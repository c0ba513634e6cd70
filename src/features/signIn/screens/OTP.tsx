/*
 * Takes the typed code through three steps: the service verifies it, completeSignIn stores the
 * reply, and leaveSignIn rebuilds the page stack. A new code can be requested meanwhile, and the
 * Google button offers a separate way in; each of the three requests has its own pending state.
 * The countdown links them, since a resend restarts it and a code found to be used stops it.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { toSignInAddress } from '@/core/utils/contactAddress';
import { AuthButton } from '@/ui/controls/AuthButton';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import type { Routes } from '@/ui/navigation/routes';
import { CodeField } from '@/ui/oneTimeCode/CodeField';
import { CodeSentLine } from '@/ui/oneTimeCode/CodeSentLine';
import { ResendRow } from '@/ui/oneTimeCode/ResendRow';
import { useCountdown } from '@/ui/oneTimeCode/useCountdown';
import { useUsedCode } from '@/ui/oneTimeCode/useUsedCode';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { completeSignIn } from '../completeSignIn';
import { GoogleButton } from '../components/GoogleButton';
import { SignInFrame } from '../components/SignInFrame';
import { leaveSignIn } from '../leaveSignIn';
import { isNewUser } from '../models';
import { useLoginMutation, useVerifyOtpMutation } from '../mutations';
import { useGoogleLogin } from '../useGoogleLogin';
import { useScreenSignal } from '../useScreenSignal';

/** Milliseconds until the screen has arrived. */
const FOCUS_DELAY = 600;

/** Takes the code that was sent, and signs in with it. */
export const OTP = () => {
  const navigation = useNavigation();
  // Here `type` is the kind of address that Login recognised, and `val` the cleaned text.
  const { val, type, intro, sentAt } = useRoute<RouteProp<Routes, 'OTP'>>().params;
  const { value } = useTranlator();
  const handleError = useErrorHandler({ isSigningIn: true });
  const getSignal = useScreenSignal();
  const sendCode = useLoginMutation();
  const verify = useVerifyOtpMutation();
  const google = useGoogleLogin(getSignal);
  // The initialiser runs once, so the time stays fixed over later renders. It stands in when the
  // route carries no sentAt.
  const [openedAt] = useState(Date.now);
  const countdown = useCountdown(sentAt ?? openedAt);
  const watchCode = useUsedCode();
  const [code, setCode] = useState('');
  const field = useRef<TextInputInstance>(null);
  // The same conversion as in Login, so a resend and the verification name the address in the form
  // that the first code was requested with.
  const address = toSignInAddress(type, val);

  // The timer is cleared when the screen goes earlier, so it cannot fire after the unmount.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  // The countdown restarts only once the request has succeeded. After a failure it stays as it
  // was.
  const resend = async () => {
    try {
      await sendCode.mutateAsync({ address, signal: getSignal() });
      countdown.restart();
    } catch (failure) {
      handleError(failure, { subject: value.active_code, task: 'sent' });
    }
  };

  const signIn = useSinglePress(async () => {
    // Taken before the request with the code being sent; the function it returns judges the
    // failure later.
    const findUsedCode = watchCode(code);
    try {
      const { data } = await verify.mutateAsync({ address, otp: code, signal: getSignal() });
      // An unusable reply is thrown into the catch below, so it is reported like a refused code
      // and the user stays on this page.
      if (!completeSignIn(data)) throw { message: value.server_error };
      // Must come after completeSignIn has returned true, because it removes the sign-in pages.
      // Only a new user goes on to choose coins.
      leaveSignIn(navigation, isNewUser(data));
    } catch (failure) {
      // When the failure is recognised as a used code, that finding replaces it in the message and
      // the countdown stops. Other failures are reported as they came.
      const usedCode = findUsedCode(failure);
      if (usedCode) countdown.stop();
      handleError(usedCode ?? failure, { subject: value.active_code, task: 'accepted' });
    }
  }, verify.isPending);

  return (
    <SignInFrame
      isLogin={false}
      intro={intro}
      field={
        <>
          <CodeSentLine address={val} isPhone={type === 'mobile'} />
          <CodeField ref={field} value={code} onChange={setCode} onSubmit={signIn} />
          <ResendRow
            left={countdown.left}
            isSending={sendCode.isPending}
            onResend={resend}
            isPhone={type === 'mobile'}
            onEdit={() => navigation.navigate('Login')}
          />
        </>
      }
      buttons={
        <>
          <AuthButton title={value.login} loading={verify.isPending} loadingTitle={value.loggingIn} onPress={signIn} />
          <GoogleButton title={value.google} loading={google.isPending} onPress={google.signIn} />
        </>
      }
    />
  );
};
