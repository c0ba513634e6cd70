import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

const layoutKeys = new Set(
  [
    'alignSelf flex flexGrow flexShrink flexBasis',
    'width minWidth maxWidth height minHeight maxHeight',
    'margin marginTop marginBottom marginLeft marginRight',
    'marginHorizontal marginVertical marginStart marginEnd',
    'padding paddingTop paddingBottom paddingLeft paddingRight',
    'paddingHorizontal paddingVertical paddingStart paddingEnd',
    'position top bottom left right start end',
  ].flatMap((names) => names.split(' ')),
);

/** Parts the style of an amount into what places its row and what draws its text. */
export const splitAmountStyle = (style: StyleProp<TextStyle>) => {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    text: Object.fromEntries(entries.filter(([key]) => !layoutKeys.has(key))) as TextStyle,
    container: Object.fromEntries(entries.filter(([key]) => layoutKeys.has(key))) as ViewStyle,
  };
};
