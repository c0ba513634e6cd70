import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ProviderCard } from '@/features/exchange';
import { Text } from '@/ui/text/Text';

import { getGoldPlatformAssets, getGoldPlatformBadges, getGoldPlatformFee, getGoldPlatformName } from '../cardTexts';
import type { GoldPlatformRecord } from '../models';

type Props = { item: GoldPlatformRecord; onPress?: () => void };

export const HomeGoldPlatformCard = ({ item, onPress }: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  const badges = { delivery: value.home_gold_platform_delivery, 'no-kyc': value.home_exchange_no_kyc };
  const vaults: Record<string, string> = {
    bank_vault: value.home_gold_platform_bank_vault,
    private_vault: value.home_gold_platform_private_vault,
  };
  return (
    <ProviderCard
      name={getGoldPlatformName(item, language)}
      logo={item.logo_url}
      kind={vaults[item.custody_model]}
      badges={getGoldPlatformBadges(item).map((badge) => badges[badge])}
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
      facts={getGoldPlatformAssets(item, language) || '—'}
      onPress={onPress}
    />
  );
};
