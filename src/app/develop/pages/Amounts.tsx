/*
 * Draws tables of formatted numbers for comparison by eye. Each template gets a heading, a row of
 * precision names and a row for each amount, with one column per precision. A last table shows
 * texts beside what the live formatter makes of them. The language comes from the hook, so a
 * change of language renders all tables again.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { getNumberFormatter } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

/**
 * The keys are passed to the formatter as template names, and the values are only the headings.
 */
const templates = { number: 'Number', usd: 'Dollar', irt: 'Toman', irr: 'Rial', percent: 'Percent' } as const;
const precisions = ['auto', 'high', 'medium', 'low'] as const;
/**
 * The amounts also serve as React keys, so no number may appear twice. 1.5e16 lies above
 * Number.MAX_SAFE_INTEGER (about 9.007e15), where neighbouring doubles are 2 apart.
 */
const amounts = [
  0, 0.00000012345, 0.000012345, 0.00012345, 0.0012345, 0.012345, 0.12345, 1.23456, 12.3456, 123.456, 1234.56, 12_345.6,
  123_456, 1_234_567, 123_456_789_012, 1_234_567_890_123, 1.5e16, -1234.56,
];
/**
 * These stay strings because they are states of typing: as numbers, '0012' would lose its zeros
 * and '12.' its point, and '.' would become NaN.
 */
const typed = ['0012', '.', '12.', '-0.5', '1234567.50'];

type RowProps = { texts: string[]; isHead?: boolean };

/**
 * Lays out one line of the table; the head differs only in weight and colour, so its columns line
 * up with those below. With four texts the three gaps take 18 points and each cell gets a quarter
 * of the rest.
 */
const Row = ({ texts, isHead }: RowProps) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View style={[styles.row, direction.row, { borderColor: color.COLOR_BORDER_100 }]}>
      {texts.map((text, column) => (
        <Text
          // the columns never move
          // oxlint-disable-next-line react/no-array-index-key
          key={column}
          size={10}
          weight={isHead ? '700' : '400'}
          style={[styles.cell, direction.align, { color: isHead ? color.COLOR_TEXT_200 : color.COLOR_TEXT_400 }]}
        >
          {text}
        </Text>
      ))}
    </View>
  );
};

const Title = ({ children }: { children: string }) => {
  const { color } = useTheme();
  return (
    <Text weight="700" style={{ paddingVertical: 8, color: color.COLOR_TEXT_400 }}>
      {children}
    </Text>
  );
};

/** Every template and precision of the number formatter in the language in force, from tiny to huge amounts. */
export const Page = () => {
  const { language } = useTranlator();
  const typing = getNumberFormatter({ language, template: 'liveformat' });
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {(Object.keys(templates) as (keyof typeof templates)[]).map((template) => (
        <View key={template}>
          <Title>{templates[template]}</Title>
          <Row isHead texts={[...precisions]} />
          {amounts.map((amount) => (
            <Row
              key={amount}
              texts={precisions.map((precision) =>
                getNumberFormatter({ language, template, precision }).toPlainString(amount),
              )}
            />
          ))}
        </View>
      ))}
      <Title>Typing</Title>
      {typed.map((text) => (
        <Row key={text} texts={[text, typing.toPlainString(text)]} />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { padding: 12, gap: 16 },
  row: { gap: 6, paddingVertical: 6, borderBottomWidth: StyleSheet.hairlineWidth },
  cell: { flex: 1, minWidth: 0 },
});
