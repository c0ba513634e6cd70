/*
 * Prints sample text in every listed weight, in Latin and Persian, followed by amounts in Toman
 * with different alignments. Chips at the top change the font size setting of the app, which is
 * where the selected chip is read from too.
 */
import { View } from 'react-native';

import { useFontSizeSetting } from '@/core/settings/appSettings';
import { useTheme } from '@/core/theme/theme';
import { FilterChip } from '@/ui/controls/FilterChip';
import { Text } from '@/ui/text/Text';

import { Section } from './Section';

/**
 * The const assertion keeps the literal types, so the compiler can check each entry against the
 * weights that Text accepts; a plain array would widen to string.
 */
const weights = ['400', '500', '600', '700', '800', '900'] as const;
const named = ['thin', 'light', 'regular', 'medium', 'bold', 'black'] as const;

export const Texts = () => {
  const { color } = useTheme();
  // There is no local copy of the size: pressing a chip goes through the setting, and the change
  // comes back here as defaultFontSize.
  const { defaultFontSize, setDefaultFontSize } = useFontSizeSetting();
  const style = { color: color.COLOR_TEXT_500 };
  return (
    <Section title="Text">
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {['small', 'default', 'large'].map((size) => (
          <FilterChip
            key={size}
            label={size}
            selected={size === defaultFontSize}
            onPress={() => setDefaultFontSize(size)}
          />
        ))}
      </View>
      {[...weights, ...named].map((weight) => (
        <View key={weight} style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <Text weight={weight} style={style}>
            {weight} Bitcoin 1,234
          </Text>
          <Text weight={weight} farsiNum style={style}>
            بیت‌کوین 1234
          </Text>
        </View>
      ))}
      <Text toman size={16} weight="700" style={style}>
        ۶٬۵۴۳٬۲۱۰ تومان
      </Text>
      <Text toman size={16} style={[style, { textAlign: 'center' }]}>
        ۱۲٫۵ میلیون ت
      </Text>
      <Text toman size={16} style={[style, { textAlign: 'right' }]}>
        ۳٫۲ همت
      </Text>
    </Section>
  );
};
