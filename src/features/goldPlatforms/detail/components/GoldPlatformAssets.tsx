/*
 * Shows what a platform trades as pressable cards, with a price where there is one. Assets and
 * pairs arrive already matched; `GoldPlatformAssets` decides between skeletons and cards,
 * `AssetCard` draws the asset, and `Price` checks the numbers of its pair. A failure does not
 * replace the cards: the retry line stands above whatever can still be listed.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { getAge } from '@/core/dates/dates';
import { useNow } from '@/core/dates/useNow';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { formatLocalFee, formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { readNumber } from '@/data/requests/readers';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { DetailCard } from '@/ui/layout/DetailCard';
import { Skeleton } from '@/ui/loading/Skeleton';
import { RetryLine } from '@/ui/states/RetryLine';
import { Text } from '@/ui/text/Text';

import { getGoldPlatformName } from '../../cardTexts';
import type { GoldPlatformAsset, GoldPlatformPair } from '../../models';
import type { GoldPlatformAssetCard } from '../facts';

const Price = ({ pair }: { pair: GoldPlatformPair }) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  const now = useNow();
  // An amount that cannot be read becomes 0, so the comparisons below treat missing, zero and
  // negative prices alike.
  const [toman, dollars] = [readNumber(pair.price_irt) ?? 0, readNumber(pair.price) ?? 0];
  // The toman price carries the block: without it the dollars, fees and age are left out too. The
  // return stands after all hooks, which have to run in the same order on every render.
  if (toman <= 0) return null;
  // A fee is listed only if it is present and not negative, so 0 is shown. With a buy fee of 1 and
  // no sell fee, the line holds one entry and no separator.
  const fees = [
    [value.gold_platform_pair_buy_fee, pair.buy_fee_percent],
    [value.gold_platform_pair_sell_fee, pair.sell_fee_percent],
  ] as const;
  const muted = { color: color.COLOR_TEXT_200, ...direction.text };
  // The dollar price is formatted as 'en' in either language, unlike the toman price and the fees.
  // The age is left out when `updated_at` is missing or 0.
  return (
    <View style={[styles.price, { borderColor: color.COLOR_BORDER_100 }]}>
      <View style={[styles.line, direction.row]}>
        <Text toman size={16} weight="bold" style={{ color: color.COLOR_TEXT_500 }}>
          {formatLocalNumber(toman, language)}
        </Text>
        {dollars > 0 && (
          <Text size={13} style={{ color: color.COLOR_TEXT_300 }}>
            {`$${formatLocalNumber(dollars, 'en', 2)}`}
          </Text>
        )}
      </View>
      <View style={[styles.line, direction.row]}>
        <Text size={11} style={muted}>
          {fees
            .flatMap(([label, fee]) =>
              fee !== undefined && fee >= 0 ? [`${label} ${formatLocalFee(fee, language, 2)}`] : [],
            )
            .join(' · ')}
        </Text>
        {pair.updated_at ? (
          <Text size={11} style={muted}>
            {`${value.gold_platform_pair_updated} ${getAge(pair.updated_at, language, now)}`}
          </Text>
        ) : null}
      </View>
    </View>
  );
};

type CardProps = GoldPlatformAssetCard & { onPress: () => void };

const AssetCard = ({ asset, pair, onPress }: CardProps) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  // The asset's own `name` follows on a second line only if it differs from this one, so the same
  // word is not shown twice.
  const name = getGoldPlatformName(asset, language);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, { borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.65 : 1 }]}
    >
      <View style={[styles.asset, direction.row]}>
        <RemoteImage
          source={asset.logo_url}
          placeholder={<Skeleton width={36} height={36} borderRadius={18} />}
          style={styles.logo}
        />
        <View style={styles.names}>
          <Text weight="600" numberOfLines={1} style={{ color: color.COLOR_TEXT_500, ...direction.align }}>
            {name}
          </Text>
          {asset.name !== name && (
            <Text size={12} numberOfLines={1} style={{ color: color.COLOR_TEXT_200, ...direction.align }}>
              {asset.name}
            </Text>
          )}
        </View>
        <ForwardChevron color={color.COLOR_TEXT_200} />
      </View>
      {pair && <Price pair={pair} />}
    </Pressable>
  );
};

/**
 * Shares the outer styles and the logo size with `AssetCard` and includes the price block, so the
 * layout shifts little when the real cards take its place.
 */
const AssetSkeleton = () => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View style={[styles.card, { borderColor: color.COLOR_BORDER_200 }]}>
      <View style={[styles.asset, direction.row]}>
        <Skeleton width={36} height={36} borderRadius={18} />
        <View style={[styles.names, direction.column, { gap: 6 }]}>
          <Skeleton width="55%" height={13} />
          <Skeleton width="35%" height={11} />
        </View>
      </View>
      <View style={[styles.price, direction.column, { borderColor: color.COLOR_BORDER_100 }]}>
        <Skeleton width="45%" height={15} />
        <Skeleton width="70%" height={11} />
      </View>
    </View>
  );
};

type Props = {
  /**
   * A card whose `pair` is missing is still shown and can be pressed, only without a price.
   */
  cards: GoldPlatformAssetCard[];
  isLoading: boolean;
  /** The prices did not come. */
  hasFailed: boolean;
  /**
   * Disables the retry line while a request is under way, so repeated presses do not pile up.
   */
  isFetching: boolean;
  retry: () => void;
  openAsset: (asset: GoldPlatformAsset) => void;
};

/** What a platform trades, at which price. */
export const GoldPlatformAssets = ({ cards, isLoading, hasFailed, isFetching, retry, openAsset }: Props) => {
  const { value } = useTranlator();
  // The whole section goes away only when loading has ended well and found nothing. While loading
  // it has to hold the skeletons, and after a failure the retry line, even with no cards below it.
  if (!isLoading && !hasFailed && !cards.length) return null;
  return (
    <DetailCard title={value.gold_platform_assets}>
      {hasFailed && <RetryLine message={value.gold_platform_prices_error} disabled={isFetching} onPress={retry} />}
      {isLoading ? (
        <>
          <AssetSkeleton />
          <AssetSkeleton />
        </>
      ) : (
        cards.map((card) => <AssetCard key={card.asset.id} {...card} onPress={() => openAsset(card.asset)} />)
      )}
    </DetailCard>
  );
};

/**
 * `minWidth: 0` lets the column of names become narrower than its text, so a long name is cut off
 * and does not push the chevron out of the row.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 10, padding: 12, gap: 10 },
  asset: { alignItems: 'center', gap: 10 },
  logo: { width: 36, height: 36, borderRadius: 18 },
  names: { flex: 1, minWidth: 0, gap: 2 },
  price: { borderTopWidth: 1, paddingTop: 10, gap: 6 },
  line: { flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
});
