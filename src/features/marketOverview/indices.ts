import { ChartTypes } from '@/core/utils/charts';
import { type Numeric, readNumeric } from '@/data/coins/numeric';
import { readList, readRecord } from '@/data/requests/readers';
import { type ChartHistoryPoint, type ChartSeries, frames } from '@/features/charts';

/** The charts of the market, in the order of their chips. */
export const indexCharts = [
  { api: 'dominance', type: ChartTypes.DominanceType, title: 'Dominance', color: 'COLOR_PRIMARY' },
  { api: 'total-marketcap', type: ChartTypes.MarketcapType, title: 'marketcap', color: 'COLOR_ORANGE_PRIMARY' },
  { api: 'dollar', type: ChartTypes.DollarType, title: 'tether', color: 'COLOR_PRIMARY' },
  {
    api: 'fear-and-greed',
    type: ChartTypes.FearAndGreedType,
    title: 'dominance_fear_greed_short',
    color: 'COLOR_BLUE_PRIMARY',
  },
] as const;

export type IndexEntry = (typeof indexCharts)[number];
type IndexApi = IndexEntry['api'];

/** The mood is measured once a day: short ranges would show next to nothing. */
const dailyFrames = frames.filter(({ label }) => !['1D', '7D', '6M'].includes(label));

export const getIndexFrames = (api: IndexApi) => (api === 'fear-and-greed' ? dailyFrames : frames);

/** An asset with a line in the dominance chart. "others" gathers the remaining ones. */
type DominanceAsset = {
  id?: number;
  name?: string;
  name_fa?: string;
  symbol?: string;
  logo?: string;
  color?: string;
};

export type IndexSeries = ChartSeries & { info?: DominanceAsset };

type ChartReply = { data: unknown[]; meta: Record<string, unknown> };

const readTrimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

const readMood = (row: unknown) => {
  if (Array.isArray(row)) return [row as unknown as ChartHistoryPoint];
  const { timestamp, value } = readRecord(row);
  return timestamp === undefined ? [] : [[timestamp as Numeric, value as Numeric] as const];
};

/** The lines of a chart, from what the server sent. */
export const buildIndexSeries = ({ data, meta }: ChartReply, api: IndexApi, color: string): IndexSeries[] => {
  if (api === 'fear-and-greed') return [{ color, history: data.flatMap(readMood) }];
  if (api !== 'dominance') return [{ color, history: data as ChartHistoryPoint[] }];
  const histories = data.map(readRecord);
  return readList<DominanceAsset>(meta.dominance).map((info) => {
    const key = info.name === 'others' ? 'others' : String(info.id);
    const history = histories.find((record) => Object.hasOwn(record, key))?.[key];
    return { info, color: readTrimmed(info.color) || color, history: readList<ChartHistoryPoint>(history) };
  });
};

/** The latest value of a line, whatever the order of its points; null when it has none. */
export const getLatestShare = (history: ChartSeries['history']) => {
  let latest = { time: -Infinity, share: null as number | null };
  for (const point of history) {
    const [time, share] = readList(point).map(readNumeric);
    if (typeof time === 'number' && typeof share === 'number' && time >= latest.time) latest = { time, share };
  }
  return latest.share;
};
