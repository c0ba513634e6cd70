import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

/** A sheet's title over a line. */
export const SheetHeader = ({ title }: { title: string }) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  return (
    <View style={{ alignSelf: 'stretch', marginBottom: 12 }}>
      <View style={{ minHeight: 30, justifyContent: 'center', marginBottom: 10 }}>
        <Text
          size={16}
          weight="700"
          accessibilityRole="header"
          style={{ color: color.COLOR_TEXT_500, textAlign: language === 'fa' ? 'right' : 'left' }}
        >
          {title}
        </Text>
      </View>
      <View style={{ height: 1, backgroundColor: color.PRIMARY_BORDER_COLOR }} />
    </View>
  );
};
