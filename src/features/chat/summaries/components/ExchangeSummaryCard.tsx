/*
 * Fetches the summary of what is said about an exchange and shows it in the same opinions card
 * that coins use, here without a badge, a bar or tabs. Loading, failure and a summary without
 * content each return before the card is built. The details hold the text, strengths, complaints
 * and a disclaimer, one under the other.
 */
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import { hasExchangeContent } from '../content';
import { useExchangeSummaryQuery } from '../queries';
import { OpinionsCard } from './OpinionsCard';
import { EmptySummary, SummarySkeleton } from './SummaryFrame';
import { SummaryPoints } from './SummaryLists';

/**
 * The props as a whole are the argument of the query, so a field added here reaches it too.
 */
type Props = { channelId: number; exchangeName: string };

/** What users say of an exchange. */
export const ExchangeSummaryCard = (key: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const { data: summary, isLoading, isError } = useExchangeSummaryQuery(key);
  if (isLoading) return <SummarySkeleton label={value.loading_text} />;
  // A failure leaves no trace on the page; the note for an empty summary is kept for one that did
  // arrive.
  if (isError || !summary) return null;
  const title = value.exchange_opinions_summary;
  if (!hasExchangeContent(summary)) return <EmptySummary title={title} text={value.exchange_summary_empty} />;

  // Passed on as a function, so the card decides when the details are built. An empty full text
  // gives way to the short one, and a missing disclaimer to the app's translated text.
  const renderDetails = () => (
    <View style={styles.details}>
      <Text size={13} style={[styles.text, direction.text, { color: color.COLOR_TEXT_300 }]}>
        {summary.summary || summary.shortSummary}
      </Text>
      <SummaryPoints
        title={value.frequent_strengths}
        icon={Icons.Check}
        tint={color.COLOR_PRIMARY}
        points={summary.strengths}
      />
      <SummaryPoints
        title={value.frequent_complaints}
        icon={Icons.AlarmArea}
        tint={color.COLOR_CHERRY_PRIMARY}
        points={summary.complaints}
      />
      <View style={[styles.disclaimer, direction.row, { borderTopColor: color.COLOR_BORDER_200 }]}>
        <Icons.Safe width={18} height={18} stroke={color.COLOR_TEXT_200} />
        <Text size={11} style={[styles.disclaimerText, direction.text, { color: color.COLOR_TEXT_200 }]}>
          {summary.disclaimer || value.exchange_summary_disclaimer}
        </Text>
      </View>
    </View>
  );
  return <OpinionsCard title={title} summary={summary} renderDetails={renderDetails} />;
};

/**
 * The disclaimer's text takes the width left beside its icon, so that a long one wraps there and
 * does not run past the edge.
 */
const styles = StyleSheet.create({
  details: { gap: 14, marginTop: 12 },
  text: { lineHeight: 23 },
  disclaimer: { gap: 8, paddingTop: 12, borderTopWidth: 1 },
  disclaimerText: { flex: 1, lineHeight: 19 },
});
