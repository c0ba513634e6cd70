import { StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

type Props = { address: string; isPhone: boolean };

/** Says where the code went. */
export const CodeSentLine = ({ address, isPhone }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const isPersian = language === 'fa';
  const kind = isPhone ? value.mobile.trim() : value.email;
  const word = (text: string) => (
    <Text size={15} style={{ color: color.COLOR_TEXT_300 }}>
      {text}
    </Text>
  );
  return (
    <ReadAsOne style={[styles.line, direction.row]}>
      {word(isPersian ? `${value.confirmCode} ${kind}` : value.confirmCode)}
      <Text size={15} weight="500" style={{ color: color.COLOR_PRIMARY }}>
        {isPhone ? writeDigits(address, language) : address}
      </Text>
      {isPersian && word(value.sened)}
    </ReadAsOne>
  );
};

const styles = StyleSheet.create({
  line: { flexWrap: 'wrap', gap: 5, justifyContent: 'center', paddingHorizontal: 10, paddingVertical: 12 },
});
