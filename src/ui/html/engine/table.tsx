import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import type { HtmlAttributes, HtmlNode } from './document';
import { type BlockProps, inset, margins } from './place';
import { boxStyleFor, textStyleFor } from './styles';
import { layOutTable, type TableCell } from './tableLayout';
import { getLongestWord } from './wordWidth';

/** Room for those at both sides of a cell. */
const LINES = 4;

const getPadding = (box: ViewStyle, side: number) => ({
  paddingTop: Number(box.paddingTop ?? 8),
  paddingRight: Number(box.paddingRight ?? side),
  paddingBottom: Number(box.paddingBottom ?? 8),
  paddingLeft: Number(box.paddingLeft ?? side),
});

/** A table in a scroller of its own, so that a wide one never widens the page. Its columns run from left to right. */
export const drawTable = ({ node: table, place, look, drawFlow }: BlockProps) => {
  const { theme, bold } = look;
  const layOut = (side: number) => {
    const measure = ({ attrs, children }: HtmlNode) => {
      const { paddingLeft, paddingRight } = getPadding(boxStyleFor(attrs, place.width, look), side);
      return getLongestWord(children, look) + paddingLeft + paddingRight + LINES;
    };
    return { side, ...layOutTable(table, place.width, measure, look) };
  };
  const fits = (layout: { width: number }) => layout.width < place.width + 1;
  const roomy = layOut(8);
  const tight = fits(roomy) ? roomy : layOut(4);
  const { side, rows, outside, width, getWidth } = fits(tight) ? tight : roomy;
  const readBox = (attrs: HtmlAttributes) => boxStyleFor(attrs, width, look);
  const tableBox = boxStyleFor(table.attrs, place.width, look);
  const isSeparate = table.attrs.styleBorderCollapse === 'separate';

  const drawCell = (cell: TableCell, rowAttrs: HtmlAttributes, rowIndex: number) => {
    const { tag = 'td', attrs = {}, children = [] } = cell.node ?? {};
    const isHead = tag === 'th';
    const [own, row] = [readBox(attrs), readBox(rowAttrs)];
    const padding = getPadding(own, side);
    const cellWidth = getWidth(cell);
    const rowStyle = textStyleFor(rowAttrs, place.style, look);
    const box: ViewStyle = {
      ...own,
      ...padding,
      width: cellWidth,
      // a table or row without a frame may have lines between its cells all the same
      borderWidth: own.borderWidth ?? (row.borderWidth || tableBox.borderWidth || StyleSheet.hairlineWidth),
      borderColor: own.borderColor ?? row.borderColor ?? tableBox.borderColor ?? theme.border,
      borderStyle: own.borderStyle ?? row.borderStyle ?? tableBox.borderStyle ?? 'solid',
      backgroundColor: own.backgroundColor ?? row.backgroundColor ?? (isHead ? theme.surface : theme.background),
      // neighbours share one line
      ...(!isSeparate && cell.column > 0 && { borderLeftWidth: 0 }),
      ...(((!isSeparate && rowIndex > 0) || !cell.node) && { borderTopWidth: 0 }),
    };
    return (
      <View key={cell.column} style={box}>
        {drawFlow(children, {
          ...inset(place, place.width - cellWidth + padding.paddingLeft + padding.paddingRight),
          style: textStyleFor(attrs, isHead ? { ...rowStyle, ...bold } : rowStyle, look),
        })}
      </View>
    );
  };

  const above = drawFlow(outside, { ...place, atBottom: false });
  if (rows.length === 0) return above;
  return (
    <>
      {above}
      <View style={[margins(8, 8, { ...place, atTop: place.atTop && above.length === 0 }), tableBox, styles.table]}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[styles.content, look.rtl && styles.atRight]}
        >
          <View style={{ width }}>
            {rows.map(({ node, cells }, rowIndex) => (
              <View key={rowIndex} style={[styles.row, readBox(node.attrs)]}>
                {cells.map((cell) => drawCell(cell, node.attrs, rowIndex))}
              </View>
            ))}
          </View>
        </ScrollView>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  // the cells draw the border, and the content has the table's width
  table: { width: 'auto', borderWidth: 0 },
  content: { flexGrow: 1 },
  atRight: { justifyContent: 'flex-end' },
  row: { flexDirection: 'row' },
});
