import { useState } from 'react';
import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import { CodeField } from '@/ui/oneTimeCode/CodeField';
import { CodeSentLine } from '@/ui/oneTimeCode/CodeSentLine';
import { CODE_LENGTH } from '@/ui/oneTimeCode/readCode';
import { ResendRow } from '@/ui/oneTimeCode/ResendRow';
import { ConfirmModeSheet } from '@/ui/sheets/ConfirmModeSheet';

import type { ContactKind } from '../contact';

type Props = {
  isVisible: boolean;
  kind: ContactKind;
  /** Where the code went. */
  address: string;
  /** Seconds until a new code may be asked for. */
  left: number;
  isSending: boolean;
  isConfirming: boolean;
  onResend: () => unknown;
  onConfirm: (code: string) => unknown;
  onClose: () => void;
};

/** Takes the code that proves a new e-mail address or phone number. */
export const CodeSheet = ({ isVisible, kind, address, left, isSending, isConfirming, ...on }: Props) => {
  const { value } = useTranlator();
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  const change = (next: string) => {
    setCode(next);
    setError('');
  };
  const confirm = useSinglePress(
    () => (code.length === CODE_LENGTH ? on.onConfirm(code) : setError(value.messageNotCorrectCode)),
    isConfirming,
  );
  const close = () => {
    change('');
    on.onClose();
  };

  return (
    <ConfirmModeSheet
      isVisible={isVisible}
      holdsText
      title={value.send_code}
      cancelTitle={value.close}
      confirmTitle={value.confirm}
      stateBtns="confirmBtnBig"
      fetching={isConfirming}
      onCancel={close}
      onConfirm={confirm}
      confirmCodeForm={
        <View style={{ alignSelf: 'stretch' }}>
          <CodeSentLine address={address} isPhone={kind === 'phone'} />
          <CodeField value={code} onChange={change} onSubmit={confirm} error={error} />
          <ResendRow
            left={left}
            isSending={isSending}
            onResend={on.onResend}
            isPhone={kind === 'phone'}
            onEdit={on.onClose}
          />
        </View>
      }
    />
  );
};
