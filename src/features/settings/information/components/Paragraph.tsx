import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { keepLastWords } from '@/core/utils/text';
import { heightPercentageToDP } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

type Props = { heading?: boolean; children: string };

export const Paragraph = ({ heading, children }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <Text
      accessibilityRole={heading ? 'header' : undefined}
      weight={heading ? 'bold' : '400'}
      size={heading ? 16 : 14}
      style={{
        color: heading ? color.COLOR_TEXT_400 : color.COLOR_TEXT_300,
        lineHeight: heightPercentageToDP(3.5),
        marginBottom: heading ? 8 : 28,
        ...direction.text,
      }}
    >
      {keepLastWords(children)}
    </Text>
  );
};
