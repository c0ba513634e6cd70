import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

/** The explanation in a sheet. */
export const SheetText = ({ children }: { children: string }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const rtl = language === 'fa';
  return (
    <Text
      size={15}
      style={{
        alignSelf: 'stretch',
        color: color.COLOR_TEXT_300,
        lineHeight: 25,
        textAlign: rtl ? 'right' : 'left',
        writingDirection: rtl ? 'rtl' : 'ltr',
      }}
    >
      {children}
    </Text>
  );
};
