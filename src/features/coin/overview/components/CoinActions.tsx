import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { Icon } from '@/ui/icons/icon';
import { Icons } from '@/ui/icons/Icons';
import type { Navigation } from '@/ui/navigation/routes';
import { Text } from '@/ui/text/Text';

type ButtonProps = { title: string; icon: Icon; isOutlined?: boolean; disabled: boolean; onPress: () => void };

const ActionButton = ({ title, icon: ActionIcon, isOutlined, disabled, onPress }: ButtonProps) => {
  const { color } = useTheme();
  const background = isOutlined ? 'transparent' : color.COLOR_PRIMARY_LIGHT;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      hitSlop={{ top: 6, bottom: 6 }}
      style={({ pressed }) => [
        styles.button,
        {
          borderColor: isOutlined ? color.COLOR_PRIMARY : background,
          backgroundColor: background,
          opacity: pressed ? 0.7 : 1,
        },
      ]}
    >
      <ActionIcon width={18} height={18} stroke={color.COLOR_PRIMARY} />
      <Text size={13} weight="600" style={{ color: color.COLOR_PRIMARY }}>
        {title}
      </Text>
    </Pressable>
  );
};

/** The ways on from a coin's chart. */
export const CoinActions = ({ slug, navigation }: { slug: string; navigation: Navigation }) => {
  const { value, language } = useTranlator();
  return (
    <View style={styles.row}>
      <ActionButton
        title={value.tredingview}
        icon={Icons.Technical}
        disabled={!slug}
        onPress={() => navigation.navigate('TredingView', { slug })}
      />
      {language === 'fa' && (
        <ActionButton
          title={value.buy}
          icon={Icons.Buy}
          isOutlined
          disabled={!slug}
          onPress={() => navigation.navigate('BestPriceBuyCoins', { slug })}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: 20 },
  button: {
    flex: 1,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
});
