import { StyleSheet, View } from 'react-native';

import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import { formatCount, getExchangeBadges, getExchangeFee } from '../cardTexts';
import type { ExchangeListRow } from '../models';
import { ProviderCard } from './ProviderCard';

type Props = { item: ExchangeListRow; onPress?: () => void };

const Rating = ({ rating }: Pick<ExchangeListRow, 'rating'>) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const average = (rating.average_rating || 0).toFixed(2);
  return (
    <>
      <View style={[styles.average, { backgroundColor: color.COLOR_ORANGE_LIGHT }]}>
        <Icons.Stars width={12} height={12} fill={color.COLOR_ORANGE_PRIMARY} stroke={color.COLOR_ORANGE_PRIMARY} />
        <Text size={12} weight="600" farsiNum={language === 'fa'} style={{ color: color.COLOR_ORANGE_PRIMARY }}>
          {average}
        </Text>
      </View>
      <Text size={10} style={{ color: color.COLOR_TEXT_200 }}>
        {`${formatCount(rating.total_ratings, language)} ${value.home_exchange_votes}`}
      </Text>
    </>
  );
};

export const HomeExchangeCard = ({ item, onPress }: Props) => {
  const { language, value } = useTranlator();
  const badges = { services: value.home_exchange_services, 'no-kyc': value.home_exchange_no_kyc };
  const assets = `${formatCount(item.asset_count, language)} ${value.home_categories_assets}`;
  return (
    <ProviderCard
      name={getLocalizedLabel(item, language)}
      logo={item.logo_url}
      kind={item.country === 'IR' ? value.home_exchange_iranian : value.home_exchange_global}
      badges={getExchangeBadges(item).map((badge) => badges[badge])}
      figure={<Rating rating={item.rating} />}
      facts={`${assets} · ${value.home_exchange_fee} ${getExchangeFee(item, language)}`}
      onPress={onPress}
    />
  );
};

const styles = StyleSheet.create({
  average: { flexDirection: 'row', alignItems: 'center', gap: 4, borderRadius: 8, paddingHorizontal: 6, height: 26 },
});
