import type { ReactNode } from 'react';
import type { TextStyle, ViewStyle } from 'react-native';

import type { HtmlChild, HtmlNode } from './document';
import type { HtmlLook } from './look';

/** Where content is drawn, and what the elements around it ask of it. */
export type Place = {
  width: number;
  style: TextStyle;
  link?: string;
  /** White space counts. */
  pre?: boolean;
  isHeading?: boolean;
  /** The content begins (ends) at the edge of a box that has its own spacing: it adds none there. */
  atTop?: boolean;
  atBottom?: boolean;
};

export type DrawFlow = (children: HtmlChild[], place: Place) => ReactNode[];

export type BlockProps = { node: HtmlNode; place: Place; look: HtmlLook; drawFlow: DrawFlow };

export const margins = (top: number, bottom: number, place: Place): ViewStyle => ({
  marginTop: place.atTop ? 0 : top,
  marginBottom: place.atBottom ? 0 : bottom,
});

/** The inside of a box that takes some of the width and has its own spacing above and below. */
export const inset = (place: Place, taken: number): Place => ({
  width: Math.max(1, place.width - taken),
  style: place.style,
  link: place.link,
  atTop: true,
  atBottom: true,
});

/** Below this width deeper lists and quotes are no longer indented: the text would stand letter under letter. */
const NARROW = 160;

export const isNarrow = (place: Place) => place.width < NARROW;
