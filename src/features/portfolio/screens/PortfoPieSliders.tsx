import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useIsSignedIn } from '@/data/session/owner';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { CoinLogo } from '@/ui/images/CoinLogo';
import type { Routes } from '@/ui/navigation/routes';
import { Empty } from '@/ui/states/Empty';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import { getShares } from '../arithmetic';
import { AllocationChart } from '../components/AllocationChart';
import { PortfolioPage } from '../components/PortfolioPage';
import { SignedOutPage } from '../components/SignedOutPage';
import { usePortfolioQuery } from '../queries';
import { layOutSlices, SLICE_COLOR } from '../slices';
import { getPortfolioTexts } from '../texts';

const MOST_PARTS = 8;
const PIE = 200;

/** How the value of a portfolio is spread over its assets. */
export const PortfoPieSliders = () => {
  const navigation = useNavigation();
  const { portfolio: handedOn } = useRoute<RouteProp<Routes, 'PortfoPieSliders'>>().params;
  const portfolio = usePortfolioQuery(handedOn.id).data ?? handedOn;
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const isSignedIn = useIsSignedIn();
  const parts = getShares(portfolio.assets, MOST_PARTS).map(({ asset, percent }) => ({
    asset,
    percent,
    color: asset?.color || SLICE_COLOR,
    label: asset?.symbol || getPortfolioTexts(language).otherAssets,
  }));
  if (!isSignedIn) return <SignedOutPage title={value.asset_diversity} />;
  return (
    <PortfolioPage>
      <HeaderBack navigation={navigation} title={value.asset_diversity} />
      {parts.length ? (
        <ScrollView contentContainerStyle={styles.page}>
          <AllocationChart
            size={PIE}
            thickness={PIE / 2}
            slices={layOutSlices(parts)}
            separator={color.COLOR_SURFACE_100}
          />
          <View style={styles.legend}>
            {parts.map(({ asset, percent, color: tint, label }) => (
              <ReadAsOne
                key={asset?.asset_id ?? 'other'}
                // the dash before the share would be heard as a minus
                accessibilityLabel={`${label}, ${percent.toFixed(2)}%`}
                style={styles.part}
              >
                <View style={[styles.dot, { backgroundColor: tint }]} />
                {asset && <CoinLogo size={20} logo={asset.logo} />}
                <Text size={13} numberOfLines={1} style={{ color: color.COLOR_TEXT_400, flexShrink: 1 }}>
                  {label}
                </Text>
                <Text size={13} numberOfLines={1} style={{ color: color.COLOR_TEXT_400, flexShrink: 0 }}>
                  {`- ${percent.toFixed(2)}%`}
                </Text>
              </ReadAsOne>
            ))}
          </View>
        </ScrollView>
      ) : (
        <Empty showIcon />
      )}
    </PortfolioPage>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 24, paddingBottom: 20 },
  legend: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', padding: 20 },
  part: { width: '50%', height: 40, flexDirection: 'row', alignItems: 'center', gap: 4, paddingRight: 4 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
