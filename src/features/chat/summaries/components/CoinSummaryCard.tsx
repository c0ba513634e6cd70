/*
 * Fetches the summary of a coin's chat and shows a skeleton while it loads, nothing when it fails,
 * a note when it has no content, and otherwise a card with a badge, a bar and details that open.
 * The sentiment gives the badge its label and both badge and bar their colour, while the
 * percentage gives the bar its width. The chosen tab is held here and handed down to the details.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { formatLocalPercent } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { type CoinSummaryTab, hasCoinContent } from '../content';
import { type CoinSummaryKey, useCoinSummaryQuery } from '../queries';
import { CoinSummaryDetails } from './CoinSummaryDetails';
import { OpinionsCard } from './OpinionsCard';
import { EmptySummary, SummarySkeleton } from './SummaryFrame';
import { useSentimentColors } from './useSentimentColors';

type Props = CoinSummaryKey & {
  /** Its price targets are in Toman. */
  isStablecoin: boolean;
};

/** How the users of a coin's chat see it. */
export const CoinSummaryCard = ({ isStablecoin, ...key }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const { data: summary, isLoading, isError } = useCoinSummaryQuery(key);
  // Called while the summary may still be undefined, because a hook must not stand below the early
  // returns.
  const { ink, ground } = useSentimentColors(summary?.sentiment);
  // it outlives the details, which a press on the card closes
  const [tab, setTab] = useState<CoinSummaryTab>();
  // Checked first: the summary is missing during loading as well, and the next line would show
  // nothing.
  if (isLoading) return <SummarySkeleton label={value.loading_text} />;
  if (isError || !summary) return null;
  if (!hasCoinContent(summary))
    return <EmptySummary title={value.viewpoints_summary} text={value.coin_summary_empty} />;

  const { sentiment, sentimentPercentage } = summary;
  // Compared with undefined so that a share of 0 still gets its text and a track with no fill.
  const isMeasured = sentimentPercentage !== undefined;
  // A share of 66.6 reads as 67, while the bar keeps 66.6%. Without a share the text is empty, and
  // trim removes the space left behind the label.
  const share = isMeasured ? formatLocalPercent(Math.round(sentimentPercentage), language) : '';
  return (
    <OpinionsCard
      title={value.viewpoints_summary}
      summary={summary}
      badge={
        <View style={[styles.badge, { borderColor: ink, backgroundColor: ground }]}>
          <Text size={13} weight="600" style={{ color: ink }}>
            {`${value[sentiment]} ${share}`.trim()}
          </Text>
        </View>
      }
      bar={
        isMeasured && (
          <View style={[styles.track, { backgroundColor: color.COLOR_BORDER_200 }]}>
            <View style={[styles.fill, { width: `${sentimentPercentage}%`, backgroundColor: ink }]} />
          </View>
        )
      }
      renderDetails={() => (
        <CoinSummaryDetails summary={summary} isStablecoin={isStablecoin} chosen={tab} onChoose={setTab} />
      )}
    />
  );
};

/**
 * The reversed row of the track makes the fill grow from the row's far end, and the hidden
 * overflow clips it to the rounded corners.
 */
const styles = StyleSheet.create({
  badge: {
    minWidth: 88,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 17,
  },
  track: { height: 4, flexDirection: 'row-reverse', marginTop: 9, borderRadius: 2, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: 2 },
});
