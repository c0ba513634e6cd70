import { useNavigation } from '@react-navigation/native';

import { agree } from '@/core/language/agree';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { formatCount, getExchangeBadges, getExchangeFee } from '../cardTexts';
import type { ExchangeListRow } from '../models';
import { ProviderCard } from './ProviderCard';
import { RatingPill } from './RatingPill';

const Rating = ({ rating }: Pick<ExchangeListRow, 'rating'>) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  return (
    <>
      <RatingPill average={rating.average_rating} />
      <Text size={10} style={{ color: color.COLOR_TEXT_200 }}>
        {`${formatCount(rating.total_ratings, language)} ${agree(rating.total_ratings, value.home_exchange_votes)}`}
      </Text>
    </>
  );
};

export const HomeExchangeCard = ({ item }: { item: ExchangeListRow }) => {
  const navigation = useNavigation();
  const { language, value } = useTranlator();
  const badges = { services: value.home_exchange_services, 'no-kyc': value.home_exchange_no_kyc };
  const assets = `${formatCount(item.asset_count, language)} ${agree(item.asset_count, value.home_categories_assets)}`;
  return (
    <ProviderCard
      name={getLocalizedLabel(item, language)}
      logo={item.logo_url}
      kind={item.country === 'IR' ? value.home_exchange_iranian : value.home_exchange_global}
      badges={getExchangeBadges(item).map((badge) => badges[badge])}
      figure={<Rating rating={item.rating} />}
      spokenFigure={`${value.exchange_user_rating} ${formatLocalNumber(item.rating.average_rating || 0, language, 2, 2)}`}
      facts={`${assets} · ${value.home_exchange_fee} ${getExchangeFee(item, language)}`}
      onPress={() => navigation.navigate('ExchangeDetail', { idOrSlug: item.id })}
    />
  );
};
