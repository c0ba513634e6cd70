import { readId, readList, readNumber, readRecord, readText } from '@/data/requests/readers';
import { type ChartSeries, ChartTypes, frames, readChartHistory } from '@/features/charts';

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

/** What gathers the assets without a line of their own in the dominance chart. */
export const OTHERS = 'others';

/** An asset with a line in that chart. */
type DominanceAsset = NonNullable<ReturnType<typeof readDominanceAsset>>;

const readDominanceAsset = (value: unknown) => {
  const sent = readRecord(value);
  const [id, name] = [readId(sent.id), readText(sent.name)];
  if (id === undefined && name !== OTHERS) return undefined;
  return {
    id,
    name,
    fa_name: readText(sent.name_fa),
    symbol: readText(sent.symbol),
    logo: readText(sent.logo),
    color: readText(sent.color).trim(),
  };
};

export type IndexSeries = ChartSeries & { info?: DominanceAsset };

type ChartReply = { data: unknown; meta: unknown };

const readMood = (row: unknown) => {
  if (Array.isArray(row)) return row as unknown[];
  const { timestamp, value } = readRecord(row);
  return [timestamp, value];
};

/** The lines of a chart, from what the server sent. */
export const buildIndexSeries = ({ data, meta }: ChartReply, api: IndexApi, color: string): IndexSeries[] => {
  if (api === 'fear-and-greed') return [{ color, history: readChartHistory(readList(data, readMood)) }];
  if (api !== 'dominance') return [{ color, history: readChartHistory(data) }];
  const histories = readList(data, readRecord);
  return readList(readRecord(meta).dominance, readDominanceAsset).map((info) => {
    const key = info.name === OTHERS ? OTHERS : String(info.id);
    const history = histories.find((record) => Object.hasOwn(record, key))?.[key];
    return { info, color: info.color || color, history: readChartHistory(history) };
  });
};

/** The latest value of a line, whatever the order of its points; null when it has none. */
export const getLatestShare = (history: ChartSeries['history']) => {
  let latest = { time: -Infinity, share: null as number | null };
  for (const point of history) {
    const [time, share] = [readNumber(point[0]), readNumber(point[1])];
    if (time !== undefined && share !== undefined && time >= latest.time) latest = { time, share };
  }
  return latest.share;
};
