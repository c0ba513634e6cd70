import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { getDirectionMark } from '../../text/writingDirection';
import { type HtmlChild, type HtmlNode, isBlank, isGap, numberItems } from './document';
import { headingSizes } from './look';
import { type BlockProps, inset, isNarrow, margins } from './place';
import { boxStyleFor } from './styles';
import { drawTable } from './table';

/** What the HTML itself asks for, when the look lets it count. */
const getBox = ({ node, place, look }: BlockProps) =>
  look.fromSource ? boxStyleFor(node.attrs, place.width, look) : undefined;

const drawRule = (props: BlockProps) => (
  <View style={[styles.rule, { borderBottomColor: props.look.theme.border }, getBox(props)]} />
);

const drawParagraphs = (props: BlockProps) => {
  const { node, place, look, drawFlow } = props;
  const content = drawFlow(node.children, { ...place, atTop: true, atBottom: true });
  if (content.length === 0) return null;
  const space = look.compact ? 4 : 6;
  return <View style={[margins(space, space, place), getBox(props)]}>{content}</View>;
};

/** Smaller and softer than the text, in the middle under its picture. */
const drawCaption = (props: BlockProps) => {
  const { place, look } = props;
  const fontSize = look.root.fontSize * 0.87;
  const style = { ...place.style, fontSize, lineHeight: fontSize * 1.6, textAlign: 'center' } as const;
  return <View style={styles.caption}>{drawParagraphs({ ...props, place: { ...place, style } })}</View>;
};

const drawHeading = (props: BlockProps) => {
  const { node, place, look, drawFlow } = props;
  const fontSize = look.getFontSize(headingSizes[node.tag as keyof typeof headingSizes]);
  const weight = node.attrs.bold === 'false' ? look.notBold : look.bold;
  const style = { ...place.style, ...weight, fontSize, lineHeight: fontSize * 1.6 };
  const content = drawFlow(node.children, { ...place, style, isHeading: true, atTop: true, atBottom: true });
  if (content.length === 0) return null;
  return <View style={[margins(16, 8, place), getBox(props)]}>{content}</View>;
};

const drawQuote = (props: BlockProps) => {
  const { node, place, look, drawFlow } = props;
  if (isNarrow(place)) return drawFlow(node.children, place);
  const { surface, accent } = look.theme;
  const bar = look.rtl ? { borderRightWidth: 3 } : { borderLeftWidth: 3 };
  return (
    <View
      style={[styles.box, margins(8, 8, place), getBox(props), { backgroundColor: surface, borderColor: accent }, bar]}
    >
      {drawFlow(node.children, inset(place, 27))}
    </View>
  );
};

const drawCode = ({ node, place, look, drawFlow }: BlockProps) => {
  const style = { ...place.style, ...look.code };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.scroller, margins(8, 8, place), { backgroundColor: look.theme.surface }]}
      contentContainerStyle={styles.code}
    >
      <View>{drawFlow(node.children, { ...inset(place, 24), style, pre: true })}</View>
    </ScrollView>
  );
};

const isItem = ({ tag }: HtmlNode) => tag === 'li';

const getMarkers = (list: HtmlNode, items: HtmlNode[]) => {
  const numbers = numberItems(list, items.filter(isItem)).values();
  return items.map((item) => {
    if (!isItem(item)) return '';
    return list.tag === 'ol' ? `${numbers.next().value}.` : '•';
  });
};

/**
 * What stands between the items, such as the inner lists of some editors, comes below the one before it. What has none
 * before it takes no marker.
 */
const gatherItems = (children: HtmlChild[]) => {
  const items: HtmlNode[] = [];
  let loose: HtmlChild[] = [];
  const closeLoose = () => {
    const content = loose.slice(0, loose.findLastIndex((child) => !isGap(child)) + 1);
    loose = [];
    if (content.length === 0) return;
    const group: HtmlNode = { tag: 'div', attrs: {}, children: content };
    const last = items.pop();
    items.push(last ? { ...last, children: [...last.children, group] } : group);
  };
  for (const child of children) {
    if (typeof child === 'object' && isItem(child)) {
      closeLoose();
      items.push(child);
    } else if (loose.length > 0 || !isGap(child)) {
      loose.push(child);
    }
  }
  closeLoose();
  return items;
};

/** Where there is no room beside the text, such as in the cells of a table, the marker begins it. */
const beginWithMarker = (children: HtmlChild[], marker: string): HtmlChild[] => {
  const first = children.findIndex((child) => !isBlank(child));
  const paragraph = children[first];
  return typeof paragraph === 'object' && paragraph.tag === 'p'
    ? children.with(first, { ...paragraph, children: beginWithMarker(paragraph.children, marker) })
    : [`${marker} `, ...children];
};

const drawList = (props: BlockProps) => {
  const { node, place, look, drawFlow } = props;
  const { first = true, last = true } = node.listFragment ?? {};
  const items = gatherItems(node.children);
  const markers = getMarkers(node, items);
  const narrow = isNarrow(place);
  const content = inset(place, narrow ? 0 : 32);

  const space = margins(first ? 6 : 0, last ? 6 : 0, place);
  return (
    <View style={[space, getBox(props)]}>
      {items.map((item, index) => {
        const marker = markers[index]!;
        return (
          <View
            key={index}
            style={[
              { flexDirection: look.rtl ? 'row-reverse' : 'row' },
              (index < items.length - 1 || !place.atBottom) && styles.item,
            ]}
          >
            {!narrow && (
              <Text allowFontScaling={false} style={[look.root, styles.marker]}>
                {getDirectionMark(marker, look.rtl ? 'rtl' : 'ltr')}
                {marker}
              </Text>
            )}
            <View style={styles.fill}>
              {drawFlow(narrow && marker ? beginWithMarker(item.children, marker) : item.children, content)}
            </View>
          </View>
        );
      })}
    </View>
  );
};

const drawers = new Map<string, (props: BlockProps) => ReactNode>([
  ['hr', drawRule],
  ['p', drawParagraphs],
  ['li', drawParagraphs],
  ['figcaption', drawCaption],
  ['caption', drawCaption],
  ...Object.keys(headingSizes).map((tag) => [tag, drawHeading] as const),
  ['blockquote', drawQuote],
  ['pre', drawCode],
  ['ul', drawList],
  ['ol', drawList],
  ['table', drawTable],
]);

const boxAttributes = [
  'styleBackgroundColor',
  'stylePaddingTop',
  'styleMarginTop',
  'styleWidth',
  'styleBorderWidth',
  'styleBorderColor',
  'styleBorderStyle',
] as const;

/** An element that ends the paragraph before it. One of an unknown name leaves only its content. */
export const drawBlock = (props: BlockProps): ReactNode => {
  const { node, place, look, drawFlow } = props;
  const draw = drawers.get(node.tag);
  if (draw) return draw(props);
  if (!look.fromSource || !boxAttributes.some((name) => node.attrs[name])) return drawFlow(node.children, place);

  const box = boxStyleFor(node.attrs, place.width, look);
  const taken = Number(box.paddingLeft ?? 0) + Number(box.paddingRight ?? 0);
  return (
    <View style={[styles.own, box]}>
      {drawFlow(node.children, { ...place, width: Math.max(1, place.width - taken) })}
    </View>
  );
};

const styles = StyleSheet.create({
  rule: { borderBottomWidth: StyleSheet.hairlineWidth, marginVertical: 12 },
  box: { padding: 12, borderRadius: 4, maxWidth: '100%' },
  own: { maxWidth: '100%' },
  scroller: { borderRadius: 4, flexGrow: 0 },
  code: { padding: 12 },
  caption: { opacity: 0.75 },
  item: { marginBottom: 6 },
  marker: { minWidth: 32, textAlign: 'center' },
  fill: { flex: 1 },
});
