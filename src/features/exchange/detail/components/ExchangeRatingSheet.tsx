import { BottomSheetView } from '@gorhom/bottom-sheet';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { writeDigits } from '@/core/numbers/digitText';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { useSinglePress } from '@/ui/controls/useSinglePress';
import { SheetHeader } from '@/ui/sheets/SheetHeader';
import { SheetModal } from '@/ui/sheets/SheetModal';
import { useSheetBottomPadding } from '@/ui/sheets/useSheetBottomPadding';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import { type ExchangeRating, type Stars, STARS } from '../../rating';
import type { useExchangeRating } from '../useExchangeRating';
import { RatingSummary, StarMark } from './RatingSummary';

type RatingProps = Pick<ReturnType<typeof useExchangeRating>, 'chosen' | 'isSending' | 'isInDoubt' | 'rate'>;

const StarButton = ({ stars, chosen, isSending, isInDoubt, rate }: RatingProps & { stars: Stars }) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const press = useSinglePress(() => rate(stars), isSending || (stars === chosen && !isInDoubt));
  const isLit = stars <= chosen;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${value.register_rating} ${writeDigits(stars, language)} ${value.out_of_five}`}
      {...selectedState(stars === chosen)}
      disabled={isSending}
      onPress={() => void press()}
      style={({ pressed }) => [
        styles.star,
        {
          borderColor: isLit ? color.COLOR_ORANGE_PRIMARY : color.COLOR_BORDER_200,
          backgroundColor: isLit ? color.COLOR_ORANGE_LIGHT : 'transparent',
          opacity: pressed ? 0.65 : 1,
        },
      ]}
    >
      <StarMark isLit={isLit} size={24} />
    </Pressable>
  );
};

type Props = RatingProps & { rating: ExchangeRating; onClose: () => void };

/** Where the user gives an exchange one to five stars. */
export const ExchangeRatingSheet = ({ rating, onClose, ...own }: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  const paddingBottom = useSheetBottomPadding(14);
  const choice = `${writeDigits(own.chosen, language)} ${value.out_of_five} ${value.rating_selected_suffix}`;
  return (
    <SheetModal isVisible onDismiss={onClose}>
      <BottomSheetView style={[styles.content, { paddingBottom }]}>
        <SheetHeader title={value.exchange_user_rating} />
        <RatingSummary rating={rating} fractionDigits={1} unit={value.out_of_five} />
        <View style={[styles.line, { backgroundColor: color.COLOR_BORDER_200 }]} />
        <ReadAsOne style={[styles.own, direction.row]}>
          <Text weight="bold" style={{ color: color.COLOR_TEXT_500 }}>
            {value.your_rating}
          </Text>
          <Text size={12} style={{ color: color.COLOR_TEXT_200 }}>
            {own.chosen ? choice : value.no_rating_submitted}
          </Text>
        </ReadAsOne>
        <View style={[styles.stars, direction.row]}>
          {STARS.map((stars) => (
            <StarButton key={stars} stars={stars} {...own} />
          ))}
        </View>
      </BottomSheetView>
    </SheetModal>
  );
};

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 20, paddingTop: 6 },
  line: { height: 1, marginTop: 4 },
  own: { alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  stars: { gap: 8 },
  star: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 10 },
});
