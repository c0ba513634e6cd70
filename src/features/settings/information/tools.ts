import { config } from '@/core/config';
import type { Icons } from '@/ui/icons/Icons';

const pageOnSite = (path: string) => config.siteHost + path;

/** Pages of the app's site. They are in Persian, so their titles are too. */
export const tools = [
  { key: '1', title: 'نمای بازار', icon: 'Market_view', openLink: pageOnSite('/coins/global/') },
  { key: '3', title: 'مفاهیم پایه', icon: 'Basic', openLink: pageOnSite('/category/beginners/') },
  { key: '4', title: 'تشریح مفاهیم', icon: 'Newbie', openLink: pageOnSite('/beginners/') },
  { key: '8', title: 'پرنوسان‌ها', icon: 'Large', openLink: pageOnSite('/coins/gainers-losers/') },
  { key: '9', title: 'درک انفجار عظیم', icon: 'Bigbang', openLink: pageOnSite('/landing/bitcoin/') },
  { key: '10', title: 'توصیفات بزرگان', icon: 'Testimonials', openLink: pageOnSite('/quotes/') },
] as const satisfies { key: string; title: string; icon: keyof typeof Icons; openLink: string }[];

export type Tool = (typeof tools)[number];
