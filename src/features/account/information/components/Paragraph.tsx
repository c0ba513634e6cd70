import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { heightPercentageToDP } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

type Props = { heading?: boolean; children: string };

export const Paragraph = ({ heading, children }: Props) => {
  const { color } = useTheme();
  const isPersian = useTranlator().language === 'fa';
  return (
    <Text
      accessibilityRole={heading ? 'header' : undefined}
      weight={heading ? 'bold' : '400'}
      size={heading ? 16 : 14}
      style={{
        color: heading ? color.COLOR_TEXT_400 : color.COLOR_TEXT_300,
        lineHeight: heightPercentageToDP(3.5),
        marginBottom: heading ? 8 : 28,
        textAlign: isPersian ? 'right' : 'left',
        writingDirection: isPersian ? 'rtl' : 'ltr',
      }}
    >
      {children}
    </Text>
  );
};
