/*
 * Lists the entries of the current theme's colour table as swatches, two to a row, each with its
 * name and value. The list is read from the theme itself, so new colours appear without a change
 * here.
 */
import { ScrollView, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

/**
 * A zero-width space after each underscore lets a long name wrap there: COLOR_BORDER_200 may break
 * after COLOR_ or BORDER_. Without it the name is one unbroken word.
 */
const Swatch = ({ name, value }: { name: string; value: string }) => {
  const { color } = useTheme();
  return (
    <View style={{ width: '50%', flexDirection: 'row', alignItems: 'center', gap: 8, padding: 6 }}>
      <View
        style={{
          width: 44,
          height: 44,
          borderRadius: 10,
          borderWidth: 1,
          borderColor: color.COLOR_BORDER_200,
          backgroundColor: value,
        }}
      />
      <View style={{ flex: 1 }}>
        <Text size={9} weight="500" numberOfLines={2} style={{ color: color.COLOR_TEXT_400 }}>
          {name.replaceAll('_', '_\u200B')}
        </Text>
        <Text size={9} style={{ color: color.COLOR_TEXT_200 }}>
          {value}
        </Text>
      </View>
    </View>
  );
};

/** Every colour of the theme in force. */
export const Page = () => {
  const { color } = useTheme();
  return (
    <ScrollView contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap', padding: 10 }}>
      {Object.entries(color).map(([name, value]) => (
        <Swatch key={name} name={name} value={value} />
      ))}
    </ScrollView>
  );
};
