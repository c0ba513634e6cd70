import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { Pager } from '@/platform/Pager';
import type { PagerHandle } from '@/platform/Pager.types';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import type { Navigation } from '@/ui/navigation/routes';

import { DominanceAssets } from '../components/DominanceAssets';
import { DominanceIndices } from '../components/DominanceIndices';
import { DominanceSummary } from '../components/DominanceSummary';
import { type OverviewTab, OverviewTabs } from '../components/OverviewTabs';

const readingOrder: OverviewTab[] = ['summary', 'indices', 'assets'];

/** The whole market: its figures, its charts and the lists that people look through. */
export const DominanceOverview = () => {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const { language, value } = useTranlator();
  const pager = useRef<PagerHandle>(null);
  const tabs = language === 'fa' ? readingOrder.toReversed() : readingOrder;
  const [selected, setSelected] = useState<OverviewTab>('summary');
  // a page is built when it is first seen, and stays
  const [seen, setSeen] = useState<OverviewTab[]>(['summary']);

  const show = (tab: OverviewTab) => {
    setSelected(tab);
    setSeen((earlier) => (earlier.includes(tab) ? earlier : [...earlier, tab]));
  };

  const renderPage = (tab: OverviewTab) => {
    const enabled = isFocused && tab === selected;
    if (tab === 'summary') return <DominanceSummary enabled={enabled} />;
    if (tab === 'indices') return <DominanceIndices enabled={enabled} />;
    return <DominanceAssets navigation={navigation} enabled={enabled} />;
  };

  return (
    <Container>
      <Header navigation={navigation} title={value.dominance} />
      <OverviewTabs
        tabs={tabs}
        selected={selected}
        onSelect={(tab) => {
          pager.current?.setPage(tabs.indexOf(tab), false);
          show(tab);
        }}
      />
      <Pager
        ref={pager}
        initialPage={tabs.indexOf('summary')}
        onPageSelected={(index) => show(tabs[index] ?? selected)}
        style={{ flex: 1 }}
      >
        {tabs.map((tab) => (
          <View key={tab}>{seen.includes(tab) && renderPage(tab)}</View>
        ))}
      </Pager>
    </Container>
  );
};
