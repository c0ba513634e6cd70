import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { defaultFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { useCoinPriceUpdates } from '@/data/live/coinUpdates';
import { selectedState } from '@/platform/selectedState';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { LayoutConstants } from '@/ui/layout/constants';
import { fitSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { measureText } from '@/ui/text/textWidth';
import { useFontSize, useFontStep } from '@/ui/text/useFontSize';

import { type ChooseAsset, getChooseAssetTitle, isTomanQuoted } from '../models';
import { chooseCard } from './chooseCard';

type Props = {
  asset: ChooseAsset;
  onPress: (asset: ChooseAsset) => void;
  selected: boolean;
  disabled: boolean;
};

/** In one of two columns, beside the logo. */
const TEXT_WIDTH = (LayoutConstants.WIDTH - 2 * 20 - 12) / 2 - 72;
/** With its gap. */
const TOMAN_SIGN = 16;
/** Old coins differ from new ones in the last words of their names. */
const MOST_LINES = 6;

const getOpacity = (disabled: boolean, pressed: boolean) => {
  if (disabled) return 0.4;
  return pressed ? 0.7 : 1;
};

/** In which no word is broken. */
const fitWords = (title: string, fontStep: number) =>
  Math.min(...title.split(' ').map((word) => fitSize(word, TEXT_WIDTH, [14, 13, 12, 11], fontStep)));

/** The card of an asset to pick. Memoised by hand: its page redraws with every letter typed and every pick. */
export const ChooseItems = memo(function ChooseItems({ asset, onPress, selected, disabled }: Props) {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const fontStep = useFontStep();
  const title = getChooseAssetTitle(asset, language);
  const isLong = measureText(title) * useFontSize() > TEXT_WIDTH;
  const isInToman = isTomanQuoted(asset);
  const isMirrored = isInToman && language === 'fa';
  const price = defaultFormatters.number.toPlainString(useCoinPriceUpdates(asset).toman);
  const textAlign = isMirrored ? 'right' : 'left';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-valuetext={isInToman ? `${price} ${value.toman}` : asset.symbol}
      {...selectedState(selected)}
      disabled={disabled}
      onPress={() => onPress(asset)}
      style={({ pressed }) => [
        chooseCard.frame,
        {
          flexDirection: isMirrored ? 'row-reverse' : 'row',
          backgroundColor: color.COLOR_SURFACE_200,
          borderColor: selected ? color.COLOR_PRIMARY : color.COLOR_BORDER_200,
          opacity: getOpacity(disabled, pressed),
        },
      ]}
    >
      <CoinLogo size={36} logo={asset.logo} coinColor={asset.color || 'transparent'} />
      <View style={styles.texts}>
        <Text
          size={fitWords(title, fontStep)}
          weight="500"
          numberOfLines={isLong ? MOST_LINES : 1}
          farsiNum={isMirrored}
          style={[isLong && styles.long, { color: color.COLOR_TEXT_500, textAlign }]}
        >
          {title}
        </Text>
        <Text
          size={isInToman ? fitSize(price, TEXT_WIDTH - TOMAN_SIGN, [12, 11, 10, 9, 8], fontStep) : 12}
          numberOfLines={1}
          toman={isInToman}
          farsiNum={isMirrored}
          style={{ color: color.COLOR_TEXT_200, textAlign }}
        >
          {isInToman ? price : asset.symbol}
        </Text>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({ texts: { flex: 1, gap: 2 }, long: { lineHeight: 17 } });
