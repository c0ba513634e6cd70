/*
 * Draws one asset of a portfolio as a card: logo, name and amount beside its value, then rows for
 * profit and current price. The language decides whether Toman figures appear next to the dollar
 * ones, and an inactive asset is drawn in muted colours. A tap on the card reports the asset
 * through onPress, while a long press and the corner button both go to onPressShowModal. The card
 * holds no state of its own and leaves every action to its parent.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { saySign } from '@/core/numbers/saySign';
import { spellToman } from '@/core/numbers/toman';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity, standOut } from '@/core/utils/colors';
import { Icons } from '@/ui/icons/Icons';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { Text } from '@/ui/text/Text';

import { figures } from '../figures';
import type { PortfoCoinModel } from '../models';
import { getPortfolioTexts } from '../texts';
import { cardFrame } from './cardFrame';

/**
 * memo compares these shallowly. The parent must pass the same two functions from render to render
 * to gain from it, and a changed asset must come as a new object, since a record altered in place
 * would not be redrawn.
 */
type Props = {
  data: PortfoCoinModel;
  onPress: (asset: PortfoCoinModel) => void;
  /** Asked for with a long press or the button in the corner. */
  onPressShowModal: (asset: PortfoCoinModel) => void;
};

/**
 * The text arrives formatted, while profit stays a raw number because the colour and the sign in
 * the accessibility label are taken from it.
 */
type ProfitProps = { label: string; text: string; percent?: number; profit?: number; faded: boolean; toman?: boolean };

/**
 * Shows a profit with its percentage in a tinted pill. The Toman text is made from an absolute
 * value: for -1200 the row gets a text for 1200, and the sign is left to the colour and the
 * accessibility label.
 */
const ProfitRow = ({ label, text, percent, profit, faded, toman }: ProfitProps) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  // Zero takes COLOR_CHART_UP, because 0 < 0 is false. A missing profit becomes NaN and ends there
  // too, but isPlain then keeps that colour from being used.
  const directed = Number(profit) < 0 ? color.COLOR_CHART_DOWN : color.COLOR_CHART_UP;
  // Inactive assets and unknown profits get neutral colours, so that neither a gain nor a loss is
  // suggested.
  const isPlain = faded || profit === undefined;
  const ink = isPlain ? color.COLOR_TEXT_200 : directed;
  // The pill's ground is the text's own colour at an opacity of 0.1, so the percentage inside has
  // its ink passed through standOut together with that ground.
  const ground = isPlain ? color.COLOR_SURFACE_200 : colorToHexWithOpacity(directed, 0.1);
  return (
    <View style={cardFrame.row}>
      <Text size={12} numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
        {label}
      </Text>
      <View style={styles.profit}>
        <Text
          accessibilityLabel={saySign(toman ? spellToman(text, value.toman) : text, profit)}
          size={13}
          weight="medium"
          toman={toman}
          numberOfLines={1}
          style={{ color: ink }}
        >
          {text}
        </Text>
        <View style={[styles.pill, { backgroundColor: ground }]}>
          <Text size={11} numberOfLines={1} style={{ color: standOut(ink, ground, 4.5, color.COLOR_SURFACE_100) }}>
            {figures.percent(percent)}
          </Text>
        </View>
      </View>
    </View>
  );
};

/** Everything has been sold, or the asset is no longer traded. */
const isInactivePortfolioAsset = ({ amount, deprecated }: PortfoCoinModel) => deprecated || !(Number(amount) > 0);

/** What a portfolio holds of one asset. Drawn again only when its own record changes. */
export const PortfoCoinItem = memo(({ data, onPress, onPressShowModal }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  // Toman value and Toman profit are drawn in Persian only; with another language the card shows
  // the dollar figures alone.
  const isPersian = language === 'fa';
  // An amount of 0, a negative one and one that is no number all count as inactive: the test
  // negates "greater than 0", and NaN > 0 is false.
  const faded = isInactivePortfolioAsset(data);
  const ink = { color: faded ? color.COLOR_TEXT_200 : color.COLOR_TEXT_400 };
  return (
    <View style={[cardFrame.card, { borderColor: color.COLOR_BORDER_200 }]}>
      <Pressable
        accessibilityRole="button"
        onPress={() => onPress(data)}
        onLongPress={() => onPressShowModal(data)}
        style={({ pressed }) => [styles.content, { opacity: pressed ? 0.6 : 1 }]}
      >
        <View style={[cardFrame.identity, { borderColor: color.COLOR_BORDER_200 }]}>
          <View style={faded && styles.faded}>
            <CoinLogo size={36} logo={data.logo} />
          </View>
          <View style={styles.name}>
            <Text size={14} weight="medium" numberOfLines={1} style={ink}>
              {data.name}
            </Text>
            <Text size={12} numberOfLines={2} style={{ color: color.COLOR_TEXT_200 }}>
              {`${figures.amount(data.amount)} ${data.symbol}`}
            </Text>
          </View>
          <View style={styles.value}>
            <Text size={15} weight="medium" numberOfLines={1} style={ink}>
              {figures.shortUsd(data.value_usd)}
            </Text>
            {isPersian && (
              <Text size={12} toman numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
                {figures.shortToman(data.value_irt)}
              </Text>
            )}
          </View>
        </View>
        <View style={cardFrame.figures}>
          <ProfitRow
            label={value.pnl_usd_title}
            text={figures.shortUsd(data.pnl_usd)}
            percent={data.pnl_usd_percentage}
            profit={data.pnl_usd}
            faded={faded}
          />
          {isPersian && (
            <ProfitRow
              toman
              label={getPortfolioTexts(language).tomanProfit}
              text={figures.shortToman(data.pnl_irt && Math.abs(data.pnl_irt))}
              percent={data.pnl_irt_percentage}
              profit={data.pnl_irt}
              faded={faded}
            />
          )}
          <View style={cardFrame.row}>
            <Text size={12} style={{ color: color.COLOR_TEXT_200 }}>
              {value.current_price}
            </Text>
            <Text size={12} numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
              {figures.usd(data.usd)}
            </Text>
          </View>
        </View>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${value.coin_operation}, ${data.name}`}
        onPress={() => onPressShowModal(data)}
        style={({ pressed }) => [styles.more, { opacity: pressed ? 0.6 : 1 }]}
      >
        <Icons.ShowMore width={20} height={20} stroke={color.COLOR_TEXT_200} />
      </Pressable>
    </View>
  );
});

/**
 * The corner button is a sibling of the pressable content and lies over it, so a tap on it does
 * not also fire the card's onPress. Nesting it inside the content would tie the two together.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  faded: { opacity: 0.35 },
  name: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 2 },
  value: { alignItems: 'flex-end', gap: 2 },
  profit: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  pill: { borderRadius: 6, paddingHorizontal: 6, paddingVertical: 2 },
  more: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
