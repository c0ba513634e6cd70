import { StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

type Props = {
  label: string;
  /** What the field depends on. */
  subtitle?: string;
  unit?: string;
};

/** The heading of a field on the filter screen. */
export const FieldTitle = ({ label, subtitle, unit }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <ReadAsOne style={[styles.title, direction.row]}>
      <Text size={14} weight="500" style={{ color: color.COLOR_TEXT_500 }}>
        {label}
      </Text>
      {[subtitle, unit].filter(Boolean).map((note) => (
        <Text key={note} size={12} style={{ color: color.COLOR_TEXT_200 }}>
          {note}
        </Text>
      ))}
    </ReadAsOne>
  );
};

const styles = StyleSheet.create({ title: { alignItems: 'baseline', flexWrap: 'wrap', gap: 8 } });
