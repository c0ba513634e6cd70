/*
 * Shows the opened part of a coin's summary as a row of tabs over one panel. Which tabs there are
 * depends on the summary, through listCoinTabs. The choice belongs to the caller: it comes in as
 * chosen and is changed through onChoose, so it can outlast this component.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { selectedState } from '@/platform/selectedState';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import { type CoinSummaryTab, listCoinTabs } from '../content';
import type { CoinSummary } from '../models';
import { SummaryPoints, SummaryTargets } from './SummaryLists';
import { useSentimentColors } from './useSentimentColors';

/**
 * Names of translations, looked up as value[titles[tab]]. The const assertion keeps them literal,
 * so the compiler can check them against the texts.
 */
const titles = { summary: 'summary_tab', reasons: 'reasons_tab', targets: 'targets_tab' } as const;

type Props = {
  summary: CoinSummary;
  isStablecoin: boolean;
  /**
   * Undefined until a tab is pressed; the first one is open then.
   */
  chosen?: CoinSummaryTab;
  onChoose: (tab: CoinSummaryTab) => void;
};

export const CoinSummaryDetails = ({ summary, isStablecoin, chosen, onChoose }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  // If this gives summary and reasons, an earlier choice of targets falls back to summary. An
  // empty list leaves open undefined, and the panel is drawn without content.
  const tabs = listCoinTabs(summary);
  // a newer summary may lack it
  const open = chosen && tabs.includes(chosen) ? chosen : tabs[0];
  const { ink } = useSentimentColors(summary.sentiment);
  // The two sides keep their own colours whatever the overall sentiment is; that one tints only
  // the outlook.
  const [good, bad] = [useSentimentColors('bullish').ink, useSentimentColors('bearish').ink];

  // Functions and not elements, so only the content of the open tab is built. The Record type
  // demands an entry for each tab.
  const panels: Record<CoinSummaryTab, () => ReactNode> = {
    // The short summary stands in when the full one is empty. An empty outlook yields null; with
    // && the string itself would become a child outside a Text.
    summary: () => (
      <>
        <Text size={13} style={[styles.text, direction.text, { color: color.COLOR_TEXT_300 }]}>
          {summary.summary || summary.shortSummary}
        </Text>
        {summary.outlook ? (
          <View style={[styles.outlook, direction.row]}>
            <Icons.Activity width={17} height={17} stroke={ink} style={styles.outlookIcon} />
            <Text size={12} weight="700" style={[styles.outlookText, direction.text, { color: ink }]}>
              {summary.outlook}
            </Text>
          </View>
        ) : null}
      </>
    ),
    reasons: () => (
      <>
        <SummaryPoints title={value.bullish_reasons} icon={Icons.Asc} tint={good} points={summary.bullishReasons} />
        <SummaryPoints title={value.bearish_reasons} icon={Icons.Desc} tint={bad} points={summary.bearishReasons} />
      </>
    ),
    // Both lists get the same currency flag, as it depends on the coin and not on the side.
    targets: () => (
      <>
        <SummaryTargets
          title={value.bullish_targets}
          tint={good}
          targets={summary.bullishTargets}
          inToman={isStablecoin}
        />
        <SummaryTargets
          title={value.bearish_supports}
          tint={bad}
          targets={summary.bearishSupports}
          inToman={isStablecoin}
        />
      </>
    ),
  };

  // A press only reports the tab; the highlight moves once the caller passes it back as chosen.
  // The style of the open tab comes last in its array, so that its border colour overrides the
  // transparent one.
  return (
    <View style={styles.details}>
      <View accessibilityRole="tablist" style={direction.row}>
        {tabs.map((tab) => (
          <Pressable
            key={tab}
            accessibilityRole="button"
            {...selectedState(tab === open)}
            hitSlop={4}
            onPress={() => onChoose(tab)}
            style={[
              styles.tab,
              tab === open && { borderColor: color.COLOR_OPACITY, backgroundColor: color.COLOR_PRIMARY_LIGHT },
            ]}
          >
            <Text size={12} weight="700" style={{ color: tab === open ? color.COLOR_PRIMARY : color.COLOR_TEXT_200 }}>
              {value[titles[tab]]}
            </Text>
          </Pressable>
        ))}
      </View>
      <View style={[styles.panel, { borderColor: color.COLOR_BORDER_200 }]}>{open && panels[open]()}</View>
    </View>
  );
};

/**
 * Each tab has a border of width 1 even when it is not open, so choosing one does not shift its
 * text. The panel's minimum height keeps the card from shrinking much when a short tab follows a
 * long one.
 */
const styles = StyleSheet.create({
  details: { gap: 8, marginTop: 10 },
  tab: {
    flex: 1,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 10,
  },
  panel: { minHeight: 142, gap: 12, padding: 12, borderWidth: 1, borderRadius: 14 },
  text: { lineHeight: 23 },
  outlook: { gap: 8 },
  outlookIcon: { marginTop: 3 },
  outlookText: { flex: 1, lineHeight: 22 },
});
