import { Pressable, StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import { CoinLogo } from '@/ui/images/CoinLogo';
import type { NamedAsset } from '@/ui/navigation/routes';
import { Text } from '@/ui/text/Text';

/** The asset of a transaction. Without `onPress` it stays the one it is. */
export const AssetField = ({ asset, onPress }: { asset?: NamedAsset; onPress?: () => void }) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const name = asset ? getLocalizedLabel(asset, language) : value.not_selected;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${value.choosecoin}, ${name}`}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [
        styles.box,
        { ...direction.row, borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.6 : 1 },
      ]}
    >
      {asset && <CoinLogo size={24} logo={asset.logo} />}
      <Text
        numberOfLines={1}
        style={[styles.name, { color: asset ? color.COLOR_TEXT_400 : color.COLOR_TEXT_200, ...direction.align }]}
      >
        {name}
      </Text>
      {onPress && <ForwardChevron color={color.COLOR_TEXT_300} />}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  box: { height: 50, alignItems: 'center', gap: 10, paddingHorizontal: 12, borderWidth: 1, borderRadius: 8 },
  name: { flex: 1 },
});
