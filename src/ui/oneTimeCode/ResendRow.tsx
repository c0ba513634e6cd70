import { Pressable, StyleSheet, View } from 'react-native';

import { secondsToTime } from '@/core/dates/secondsToTime';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import { Icons } from '@/ui/icons/Icons';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

type Props = {
  /** Seconds until a new code may be asked for. */
  left: number;
  isSending: boolean;
  onResend: () => unknown;
  /** Whether the code went to a phone number, else to an e-mail address. */
  isPhone?: boolean;
  /** Leads back to the address. */
  onEdit?: () => void;
};

/** Under a code field: correct the address, or have the code sent again. */
export const ResendRow = ({ left, isSending, onResend, isPhone, onEdit }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const resend = useSinglePress(onResend, isSending);
  const { m, s } = secondsToTime(left);

  return (
    <View style={[styles.row, direction.row]}>
      {onEdit ? (
        <Pressable accessibilityRole="link" hitSlop={7} onPress={onEdit} style={styles.part}>
          <Text size={13} style={{ color: color.COLOR_PRIMARY }}>
            {isPhone ? value.edit_number : value.edit_email}
          </Text>
        </Pressable>
      ) : (
        <View />
      )}
      {left > 0 ? (
        <ReadAsOne style={[styles.part, direction.row]}>
          <Text size={13} style={{ color: color.COLOR_TEXT_200 }}>
            {value.send_again}
          </Text>
          <Text size={13} style={{ color: color.COLOR_TEXT_500 }}>
            {writeDigits(`${m}:${s}`, language)}
          </Text>
        </ReadAsOne>
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={value.send_again}
          aria-busy={isSending}
          hitSlop={7}
          onPress={() => void resend()}
          style={[styles.part, direction.row]}
        >
          {isSending ? (
            <LogoLoader size={20} />
          ) : (
            <>
              <Text size={13} style={{ color: color.COLOR_PRIMARY }}>
                {value.send_again}
              </Text>
              <Icons.Resend width={16} height={16} stroke={color.COLOR_PRIMARY} />
            </>
          )}
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: 44, alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 10 },
  part: { minHeight: 30, gap: 6, alignItems: 'center', justifyContent: 'center' },
});
