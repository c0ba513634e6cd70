import { PixelRatio } from 'react-native';

import { getPortraitWindow } from '@/core/screen/portraitWindow';
import { UPDATE_THRESHOLD } from '@/data/live/tickWindow';

const portrait = getPortraitWindow();

/** The sizes that screens share, in points; fixed for as long as the app runs, however the phone is turned. */
export const LayoutConstants = {
  WIDTH: portrait.width,
  HeaderHeight: 45,
  tabbarHeight: 72,
  /** Small icons in headers. */
  tabbarIcon: 20,
  COIN_ITEM_HEIGHT: 64,
  /** The row of column titles above a coin list. */
  MARKET_LIST_HEADER_HEIGHT: 24,
  WATCHLIST_TOP_HEADER_HEIGHT: 210,
  CATEGORY_HEADER_HEIGHT: 135,
  UPDATE_THRESHOLD,
  INPUT_HEIGHT: 55,
  StoryHeaderHeight: 40,
  StoryHeaderMarginBottom: 8,
  TOP_TAB_BAR_HEIGHT_COIN_DETAIL: 33,
  BORDER_RADIUS_BUTTON: 10,
  BorderRadiusLoyaltyTabs: 8,
  /** A row of the watchlist. */
  BookmarkItem: 90,
  IdeaItemHeight: 335,
  IdeaImageHeight: 160,
  TOPIC_ITEM_HEIGHT_SMALL: 170,
  /** Height of a chart's highest and lowest mark, and how near an edge it sticks to it. */
  CURSOR_MinMax: 30,
  MINMAX_WIDTH: 80,
  /** What the settings drawer leaves free. */
  SLIDE_MENU_MARGIN_LEFT: 100,
} as const;

const getShare = (length: number, percent: number | string) =>
  PixelRatio.roundToNearestPixel((length * Number.parseFloat(String(percent))) / 100);

export const widthPercentageToDP = (percent: number | string) => getShare(portrait.width, percent);
export const heightPercentageToDP = (percent: number | string) => getShare(portrait.height, percent);
