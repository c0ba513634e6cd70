import { readList, readRecord, readText } from '@/data/requests/readers';

import { type HubPage, type HubTopic, readHubTopic } from '../rows/models';

/** An advertisement between the analyses. */
export type IdeaAd = {
  id?: string | number;
  /** Outside the app. */
  destination: string;
  pictureUrl: string;
  logoUrl: string;
  advertiser: string;
  title: string;
  description: string;
  buttonText: string;
  author?: undefined;
};

export type IdeaRow = HubTopic | IdeaAd;

export type PinnedIdea = Pick<HubTopic, 'title' | 'url' | 'coins'> & { imageUrl: string };

export type IdeasPage = HubPage<IdeaRow> & {
  /** Shown above the list; only the first page brings them. */
  pinned: PinnedIdea[];
  meta: unknown;
};

export const isIdeaAd = (row: IdeaRow): row is IdeaAd => 'destination' in row;

const readIdeaRow = (value: unknown): IdeaRow => {
  const row = readHubTopic(value);
  const sent = readRecord(value);
  const destination = readText(sent.banner_destination);
  if (!destination) return row;
  return {
    id: row.id,
    destination,
    pictureUrl: readText(sent.banner_url),
    logoUrl: readText(sent.logo_url),
    advertiser: readText(sent.exchange_name),
    title: readText(sent.title),
    description: readText(sent.description),
    buttonText: readText(sent.button_text),
  };
};

const readPinned = (value: unknown): PinnedIdea => {
  const { title, url, coins } = readHubTopic(value);
  const { image_url: imageUrl, thumbnail } = readRecord(value);
  return { title, url, coins, imageUrl: readText(imageUrl) || readText(thumbnail) };
};

export const readIdeasPage = ({ data, meta }: { data: unknown; meta?: unknown }): IdeasPage => {
  if (!Array.isArray(data)) throw new Error('Invalid ideas response');
  return {
    rows: data.map(readIdeaRow).filter((row) => isIdeaAd(row) || row.id !== undefined),
    pinned: readList(readRecord(meta).pinned, readPinned),
    meta,
  };
};
