/*
 * Picks the header for the kind of chart and hands it what it uses. The dominance header gets all
 * the lines, because it deals with several at once; the others get the first line only. Each case
 * narrows the chart to its own kind, so a header is given a matching descriptor. An unlisted kind
 * has no header.
 */
import type { BaseChoice } from '../headers/BaseChoice';
import { CoinDetailHeaderChart } from '../headers/CoinDetailHeaderChart';
import { DollarHeaderChart } from '../headers/DollarHeaderChart';
import { DominanceHeaderFooterChart } from '../headers/DominanceHeaderFooterChart';
import { FearGreedHeaderChart } from '../headers/FearGreedHeaderChart';
import { MarketcapHeaderChart } from '../headers/MarketcapHeaderChart';
import { PortfolioHeaderChart } from '../headers/PortfolioHeaderChart';
import { ChartTypes } from '../kinds';
import type { ChartDescriptor, ChartPath, ColorBand } from '../models';
import type { ChartPress } from '../series/useChartPress';

type Props = {
  chart: ChartDescriptor;
  chartsPath: readonly ChartPath[];
  press: ChartPress;
  width: number;
  base: BaseChoice;
  /** Opens the choice of what the chart shows. */
  changeChartModal?: () => void;
  emptyChart: boolean;
  loading: boolean;
  multiColors: readonly ColorBand[];
};

/**
 * Headers are also drawn while there are no lines, and then get this path without points in place
 * of undefined. It is one shared object, so nothing may write to it.
 */
const NO_PATH: ChartPath = { color: '', basePriceIndex: 1, points: [] };

export const ChartViewHeader = ({ chart, chartsPath, press, width, base, changeChartModal, ...props }: Props) => {
  const common = { chartPath: chartsPath[0] ?? NO_PATH, press, width };
  switch (chart.type) {
    case ChartTypes.CoinType:
      return (
        <CoinDetailHeaderChart
          {...common}
          chart={chart}
          base={base}
          changeCoinDetailType={changeChartModal}
          emptyChart={props.emptyChart}
          loading={props.loading}
        />
      );
    case ChartTypes.PortfolioType:
      // The portfolio header needs both the item and the handler that opens the choice; if one is
      // missing, nothing is drawn.
      return chart.item && changeChartModal ? (
        <PortfolioHeaderChart {...common} chart={chart} base={base} changeProtfoType={changeChartModal} />
      ) : null;
    case ChartTypes.DollarType:
      return <DollarHeaderChart {...common} chart={chart} />;
    case ChartTypes.MarketcapType:
      return <MarketcapHeaderChart {...common} chart={chart} />;
    case ChartTypes.DominanceType:
      return <DominanceHeaderFooterChart type="header" chartsPath={chartsPath} press={press} width={width} />;
    case ChartTypes.FearAndGreedType:
      return <FearGreedHeaderChart {...common} chart={chart} multiColors={props.multiColors} />;
    default:
      return null;
  }
};
