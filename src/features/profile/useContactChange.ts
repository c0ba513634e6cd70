/*
 * Holds the state behind two contact fields and the sheet in which a code is entered. What a field
 * shows is layered: the profile at the bottom, then what was confirmed here, then what is being
 * typed. Sending a code records its destination and opens the sheet, and confirming works on that
 * record and not on the text in the field. A success moves the address into the confirmed layer
 * and ends the change; a failure ends it or leaves the sheet open, depending on its status.
 */
import { useState } from 'react';

import { ARCAPTCHA_TOKEN, COUNTRY_CODE, DEFAULT_ARCAPTCHA_TOKEN } from '@/core/codeRequests';
import { useTranlator } from '@/core/language/language';
import { checkJwtIsExist } from '@/core/utils/account';
import { cleanAddress } from '@/core/utils/contactAddress';
import { getStatus } from '@/data/requests/errors';
import { useCountdown } from '@/ui/oneTimeCode/useCountdown';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { type ContactKind, isContact, toLocalPhone } from './contact';
import { useSendProfileOtpMutation, useUpdateProfileEmailMutation, useUpdateProfilePhoneMutation } from './mutations';
import { useProfileData } from './queries';
import { useContactConfirmation } from './useContactConfirmation';
import { useProfileChange } from './useProfileChange';

type Contacts = Record<ContactKind, string>;

/** The user's e-mail address and phone number: a new one counts once the code that was sent there is confirmed. */
export const useContactChange = () => {
  const profile = useProfileData();
  const { value } = useTranlator();
  const handleError = useErrorHandler({ hidesServerFault: true });
  const changeProfile = useProfileChange();
  const sendOtp = useSendProfileOtpMutation();
  const updatePhone = useUpdateProfilePhoneMutation();
  const updateEmail = useUpdateProfileEmailMutation();
  const countdown = useCountdown();
  const confirmContact = useContactConfirmation(countdown.stop);

  /** What was confirmed here is newer than the profile. */
  const [confirmed, setConfirmed] = useState<Partial<Contacts>>({});
  // The order of the spread matters: a confirmed address must override a profile that may still be
  // the old one. The phone number is brought into its local form, as 9120000001 becomes
  // 09120000001, so that it compares equal to a cleaned one.
  const stored: Contacts = { email: profile.user_email, phone: toLocalPhone(profile.phone_no), ...confirmed };
  const [edited, setEdited] = useState<Partial<Contacts>>({});
  // An emptied field has an entry with an empty string, which still overrides the stored address.
  const typed = { ...stored, ...edited };
  // Read on the first render only. A contact that the profile lacks is open for typing from the
  // start.
  const [editable, setEditable] = useState({ email: !stored.email, phone: !stored.phone });
  /** Which of the two a code can be sent to. */
  const [ready, setReady] = useState<ContactKind>();
  /** Where the last code went. */
  const [sent, setSent] = useState<{ kind: ContactKind; address: string }>({ kind: 'phone', address: '' });
  const [isSheetOpen, setSheetOpen] = useState(false);

  // Leaves the typed text alone, so a later edit can pick up the same address.
  const endChange = () => {
    setSheetOpen(false);
    setReady(undefined);
  };
  const onFailure = (failure: unknown) => {
    // A failure without a status counts as 0, like a lost connection: it is no refusal and changes
    // nothing while the user is signed in.
    const status = getStatus(failure) ?? 0;
    const hasSignInEnded = status === 401 || !checkJwtIsExist();
    // whoever has got a code may correct what they have typed, or have another one sent
    if (hasSignInEnded || (!isSheetOpen && status >= 400 && status < 500)) endChange();
  };

  const sendCode = async (kind: ContactKind, address: string) => {
    const arcaptchaHeader = ARCAPTCHA_TOKEN;
    try {
      await sendOtp.mutateAsync(
        kind === 'email'
          ? { type: kind, email: address, arcaptchaHeader }
          : {
              type: kind,
              phoneNo: address,
              countryCode: COUNTRY_CODE,
              arcaptchaToken: DEFAULT_ARCAPTCHA_TOKEN,
              arcaptchaHeader,
            },
      );
      // Set only after a successful sending, so a failed one leaves the sheet and a later
      // confirmation with the address that did get a code. The countdown likewise keeps running
      // from the last code sent.
      setSent({ kind, address });
      setSheetOpen(true);
      countdown.restart();
    } catch (failure) {
      // The failure is dealt with here and not thrown on, so callers get a promise that resolves
      // either way.
      onFailure(failure);
      handleError(failure, { subject: value.active_code, task: 'sent' });
    }
  };

  const confirm = (otp: string) => {
    // Taken once at the start, so the request, the success text and the confirmed entry speak of
    // the same address.
    const { kind, address } = sent;
    return changeProfile({
      request: () =>
        confirmContact({
          kind,
          address,
          code: otp,
          request: () =>
            kind === 'email'
              ? updateEmail.mutateAsync({ email: address, otp })
              : updatePhone.mutateAsync({ phoneNo: address, otp, countryCode: COUNTRY_CODE }),
        }),
      successText: kind === 'email' ? value.update_email_success : value.update_phone_success,
      onSuccess: () => {
        // From here on the address counts as stored, without waiting for the profile to be
        // fetched.
        setConfirmed((former) => ({ ...former, [kind]: address }));
        endChange();
      },
      onFailure,
    });
  };

  // Compares the cleaned text, so with 09125556677 stored, typing +98 912 555 6677 is not a new
  // number.
  const isNew = (kind: ContactKind) => cleanAddress(typed[kind]) !== stored[kind] && isContact(kind, typed[kind]);
  // Opens one field and closes the other, so one address is edited at a time.
  const edit = (kind: ContactKind) => {
    setEditable({ email: kind === 'email', phone: kind === 'phone' });
    // after a refusal: the address need not be typed again
    if (isNew(kind)) setReady(kind);
  };

  const getField = (kind: ContactKind) => ({
    kind,
    value: typed[kind],
    onChange: (text: string) => {
      setEdited((former) => ({ ...former, [kind]: text }));
      // There is one `ready` for both kinds: valid text in one field takes the offer from the
      // other, and invalid text withdraws it altogether.
      setReady(isContact(kind, text) ? kind : undefined);
    },
    editable: editable[kind],
    canSendCode: ready === kind,
    isSending: sendOtp.isPending,
    onSendCode: () => {
      // Passed on directly, because the state set on the next line can't be read before another
      // render.
      const address = cleanAddress(typed[kind]);
      setEdited((former) => ({ ...former, [kind]: address }));
      return sendCode(kind, address);
    },
    onEdit: stored[kind] || isNew(kind) ? () => edit(kind) : undefined,
  });

  return {
    editable,
    getField,
    /** A name that is edited ends the change of an address. */
    stopChange: () => setReady(undefined),
    email: stored.email,
    sheet: {
      isVisible: isSheetOpen,
      ...sent,
      left: countdown.left,
      isSending: sendOtp.isPending,
      isConfirming: updatePhone.isPending || updateEmail.isPending,
      // Goes to the address of the last code, whatever the field holds by now.
      onResend: () => sendCode(sent.kind, sent.address),
      onConfirm: confirm,
      // Keeps `ready`, unlike `endChange`, so the field still offers to send a code.
      onClose: () => setSheetOpen(false),
    },
  };
};
