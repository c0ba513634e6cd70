import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { openUniversalUrl } from '@/core/utils/links';
import { Icons } from '@/ui/icons/Icons';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Text } from '@/ui/text/Text';

import { getExchangeBadges } from '../../cardTexts';
import { ProviderIdentity } from '../../components/ProviderIdentity';
import { RatingPill } from '../../components/RatingPill';
import type { ExchangeDetailModel } from '../../models';
import { findExchangeAddress, formatTeamSize, listExchangeLinks } from '../facts';

const icons = {
  fee: Icons.PercentCircle,
  telegram: Icons.Telegram,
  twitter: Icons.Twitter,
  linkedin: Icons.Linkedin,
  instagram: Icons.Instagram,
};

type Props = { exchange: ExchangeDetailModel };

const UsefulLinks = ({ exchange }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const links = listExchangeLinks(exchange);
  if (!links.length) return null;
  return (
    <View style={[styles.links, direction.column, { borderColor: color.COLOR_BORDER_100 }]}>
      <Text size={12} style={{ color: color.COLOR_TEXT_200 }}>
        {value.exchange_useful_links}
      </Text>
      <View style={[styles.row, direction.row]}>
        {links.map(({ kind, address }) => {
          const Mark = icons[kind];
          return (
            <Pressable
              key={kind}
              accessibilityRole="link"
              accessibilityLabel={value[`exchange_link_${kind}`]}
              onPress={() => void openUniversalUrl(address)}
              style={({ pressed }) => [
                styles.link,
                { borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.65 : 1 },
              ]}
            >
              <Mark width={20} height={20} stroke={color.COLOR_TEXT_300} />
            </Pressable>
          );
        })}
      </View>
    </View>
  );
};

/** What an exchange is, and the ways to it. */
export const ExchangeIdentity = ({ exchange }: Props) => {
  const { language, value } = useTranlator();
  const badges = { services: value.home_exchange_services, 'no-kyc': value.home_exchange_no_kyc };
  const chips = [
    exchange.country === 'IR' ? value.home_exchange_iranian : value.home_exchange_global,
    ...getExchangeBadges(exchange).map((badge) => badges[badge]),
    formatTeamSize(exchange.meta.team_size, language, value),
  ].filter(Boolean);
  return (
    <ProviderIdentity
      loading={!exchange.id}
      name={getLocalizedLabel(exchange, language)}
      latinName={language === 'fa' ? exchange.name : ''}
      logo={exchange.logo_url}
      figure={exchange.rating.average_rating > 0 && <RatingPill average={exchange.rating.average_rating} />}
      chips={chips}
      website={{ address: findExchangeAddress(exchange, 'website'), label: value.exchange_enter }}
    >
      {exchange.id ? <UsefulLinks exchange={exchange} /> : <Skeleton height={44} borderRadius={10} />}
    </ProviderIdentity>
  );
};

const styles = StyleSheet.create({
  links: { borderTopWidth: 1, paddingTop: 12, gap: 10 },
  row: { flexWrap: 'wrap', gap: 10 },
  link: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 10 },
});
