/*
 * Answers guests with a sticky banner, a link to a coin's buy page, or the contents of a campaign
 * page, all from texts fixed in the code. promotionRoutes binds the paths, and the links and
 * pictures are built on the origin of the request. The one piece of state is the count of banners
 * served, kept in a sample so that a reset begins again with the composed strip.
 */
import { findAsset } from './data/assets.ts';
import { type Api, type Ctx, notFound, origin, param, reply } from './http.ts';
import { sample } from './samples.ts';

const turns = sample(() => ({ banner: 0 }));

const STRIPS = {
  fa: { name: 'جشنواره طلا', title: 'خرید طلای آب‌شده بدون کارمزد، تا پایان هفته', button_text: 'شروع' },
  en: { name: 'Gold festival', title: 'Melted gold, no fee this week', button_text: 'Start' },
};

/** A composed strip and a picture strip by turns. */
const stickyBanner = (c: Ctx): object => {
  // The count is read before it goes up: 0 gives the composed strip, 1 the picture, 2 the composed
  // one again. All callers share it, so one visitor need not see strict turns.
  const composed = turns.value.banner++ % 2 === 0;
  // Only the start of the header counts: "en-US" picks English, while "fa,en;q=0.8" or no header
  // picks Persian. The name is split off because both kinds of strip carry it, while the picture
  // has only the title drawn into it.
  const { name, ...texts } = STRIPS[c.req.header('accept-language')?.startsWith('en') ? 'en' : 'fa'];
  const destination = { banner_destination: `${origin(c)}/landing/bitcoin/`, name };
  return composed
    ? {
        ...destination,
        is_gif: false,
        ...texts,
        logo_url: `${origin(c)}/cr-yrne/img/badges/Z/b8860b`,
        bg_color: '#FFF4D6',
      }
    : {
        ...destination,
        is_gif: true,
        gif: `${origin(c)}/cr-yrne/img/scenes/860x88/sticky-banner?text=${encodeURIComponent(texts.title)}`,
      };
};

const CAMPAIGNS: Record<string, { title: string; text: string }> = {
  'spring-gold': { title: 'جشنواره طلای بهاری', text: 'با هر خرید طلا، یک شانس برای سکه پارسیان بگیرید.' },
  'first-steps': { title: 'اولین قدم در بازار', text: 'پنج درس کوتاه ببینید و برای آزمون پایانی سکه بگیرید.' },
};

const campaign = (c: Ctx): Response => {
  const found = CAMPAIGNS[param(c, 'name')];
  if (!found) throw notFound();
  return reply(c, {
    page_title: found.title,
    image_url: `${origin(c)}/cr-yrne/img/scenes/720x480/${param(c, 'name')}`,
    label: 'ویژه کاربران قولورا',
    campaign_title: found.title,
    description: found.text,
    button_text: 'شرکت در جشنواره',
    button_color: '15,118,110',
    button_text_color: '255,255,255',
    banner_destination: `${origin(c)}/landing/bitcoin/`,
  });
};

export const promotionRoutes = (api: Api): void => {
  api.forGuests('get', '/revive', (c) => reply(c, [stickyBanner(c)]));
  api.forGuests('get', '/revive/buy-button', (c) => {
    const slug = c.req.query('slug') ?? '';
    // A missing or unknown slug is answered with an empty list, not an error, so the client simply
    // has no button to show.
    if (!findAsset(slug)) return reply(c, []);
    const theme = c.req.query('theme') === 'dark' ? 'dark' : 'light';
    return reply(c, [{ destination: `${origin(c)}/buy/${encodeURIComponent(slug)}?theme=${theme}` }]);
  });
  api.forGuests('get', '/campaigns/:name', campaign);
};
