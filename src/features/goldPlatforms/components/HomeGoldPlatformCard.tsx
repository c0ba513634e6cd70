/*
 * Fits one gold platform into the shared `ProviderCard`. The texts come from `cardTexts` in the
 * current language, and a press opens the detail screen with the platform's id. The figure is
 * handed over twice: as a fee above its label, and as one plain string in `spokenFigure` with the
 * label first.
 */
import { useNavigation } from '@react-navigation/native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ProviderCard } from '@/features/exchange';
import { Text } from '@/ui/text/Text';

import { getGoldPlatformAssets, getGoldPlatformFee, getGoldPlatformName, nameBadges, nameCustody } from '../cardTexts';
import type { GoldPlatformRecord } from '../models';

export const HomeGoldPlatformCard = ({ item }: { item: GoldPlatformRecord }) => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  // The dash for `facts` is added here because a platform without named assets gives an empty
  // text; the fee already comes as a dash when none is known.
  return (
    <ProviderCard
      name={getGoldPlatformName(item, language)}
      logo={item.logo_url}
      kind={nameCustody(item, value)}
      badges={nameBadges(item, value)}
      figure={
        <>
          <Text size={13} weight="700" style={[direction.text, { color: color.COLOR_TEXT_500 }]}>
            {getGoldPlatformFee(item, language)}
          </Text>
          <Text size={10} style={{ color: color.COLOR_TEXT_200 }}>
            {value.home_gold_platform_fee}
          </Text>
        </>
      }
      spokenFigure={`${value.home_gold_platform_fee} ${getGoldPlatformFee(item, language)}`}
      facts={getGoldPlatformAssets(item, language) || '—'}
      onPress={() => navigation.navigate('GoldPlatformDetail', { idOrSlug: item.id })}
    />
  );
};
