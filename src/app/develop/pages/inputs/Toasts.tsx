/*
 * Offers one chip for each kind of toast, so that each can be raised by hand. The samples vary the
 * message as well as the type: plain text, a record of field errors, text with a button, and a
 * message with no type.
 */
import { View } from 'react-native';

import { FilterChip } from '@/ui/controls/FilterChip';
import { useToast } from '@/ui/toast/toast';

import { Section } from './Section';

export const Toasts = () => {
  // The hook returns a function to call from press handlers. The failing sample passes a record in
  // which email has two messages in an array and name has one as a string.
  const toast = useToast();
  return (
    <Section title="Toasts">
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        <FilterChip selected label="success" onPress={() => toast({ message: 'هشدار شما ثبت شد', type: 'success' })} />
        <FilterChip
          selected
          label="fail"
          onPress={() =>
            toast({ message: { email: ['ایمیل معتبر نیست', 'ایمیل تکراری است'], name: 'نام خالی است' }, type: 'fail' })
          }
        />
        <FilterChip
          selected
          label="warning"
          onPress={() =>
            toast({
              message: 'خطا در اتصال به اینترنت',
              type: 'warning',
              buttonText: 'تلاش دوباره',
            })
          }
        />
        <FilterChip selected label="plain" onPress={() => toast({ message: 'Copied' })} />
      </View>
    </Section>
  );
};
