import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { widthPercentageToDP } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

import type { Tool } from '../tools';

const ICON = widthPercentageToDP(10);

export const ToolBox = ({ tool: { title, icon, openLink } }: { tool: Tool }) => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const Picture = Icons[icon];
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={title}
      onPress={() => navigation.navigate('WebView', { uri: openLink, title })}
      style={({ pressed }) => [
        styles.tile,
        { borderColor: color.COLOR_BORDER_200, backgroundColor: color.COLOR_SURFACE_200, opacity: pressed ? 0.6 : 1 },
      ]}
    >
      <Picture width={ICON} height={ICON} />
      <Text size={widthPercentageToDP(3.2)} style={{ color: color.COLOR_TEXT_400, textAlign: 'center' }}>
        {title}
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    aspectRatio: 1,
    margin: widthPercentageToDP(3) / 2,
    padding: 4,
    gap: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
});
