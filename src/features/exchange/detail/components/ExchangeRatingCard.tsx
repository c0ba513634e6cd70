import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { DetailCard } from '@/ui/layout/DetailCard';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import type { ExchangeDetailModel } from '../../models';
import { useExchangeRating } from '../useExchangeRating';
import { ExchangeRatingSheet } from './ExchangeRatingSheet';
import { RatingSummary, StarMark } from './RatingSummary';

/** What the users think of an exchange, and the user's own rating. */
export const ExchangeRatingCard = ({ exchange }: { exchange: ExchangeDetailModel }) => {
  const requireSignIn = useRequireSignIn();
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  const [isRating, setIsRating] = useState(false);
  const { own, ...choice } = useExchangeRating(exchange);
  return (
    <DetailCard title={value.exchange_user_rating}>
      <RatingSummary rating={exchange.rating} fractionDigits={2} />
      <View style={[styles.footer, direction.row, { borderColor: color.COLOR_BORDER_100 }]}>
        <ReadAsOne style={[styles.own, direction.column]}>
          <Text weight="500" style={{ color: color.COLOR_TEXT_500 }}>
            {value.your_rating}
          </Text>
          <Text size={12} style={{ color: color.COLOR_TEXT_200, ...direction.text }}>
            {own ? `${writeDigits(own, language)} ${value.out_of_five}` : value.no_rating_submitted}
          </Text>
        </ReadAsOne>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={value.exchange_rating_action}
          onPress={() => requireSignIn() && setIsRating(true)}
          style={({ pressed }) => [
            styles.button,
            direction.row,
            { borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.65 : 1 },
          ]}
        >
          <StarMark isLit size={16} />
          <Text size={13} weight="500" style={{ color: color.COLOR_TEXT_400 }}>
            {value.register_rating}
          </Text>
        </Pressable>
      </View>
      {isRating && <ExchangeRatingSheet {...choice} rating={exchange.rating} onClose={() => setIsRating(false)} />}
    </DetailCard>
  );
};

const styles = StyleSheet.create({
  footer: { alignItems: 'center', justifyContent: 'space-between', gap: 12, borderTopWidth: 1, paddingTop: 12 },
  own: { flex: 1, minWidth: 0, gap: 2 },
  button: { height: 44, alignItems: 'center', gap: 6, borderWidth: 1, borderRadius: 10, paddingHorizontal: 14 },
});
