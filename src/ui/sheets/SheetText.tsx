import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { keepLastWords } from '@/core/utils/text';
import { Text } from '@/ui/text/Text';

/** The explanation in a sheet. */
export const SheetText = ({ children }: { children: string }) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <Text
      size={15}
      style={{
        alignSelf: 'stretch',
        color: color.COLOR_TEXT_300,
        lineHeight: 25,
        ...direction.text,
      }}
    >
      {keepLastWords(children)}
    </Text>
  );
};
