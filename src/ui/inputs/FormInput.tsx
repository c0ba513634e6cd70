import type { ReactElement, ReactNode } from 'react';
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { LayoutConstants } from '../layout/constants';
import { LiveText } from '../text/LiveText';
import { Text } from '../text/Text';
import { FixedInput, type FixedInputProps } from './FixedInput';
import { inputStyle } from './inputStyle';
import { useWritingStyle } from './useWritingStyle';

type Props = Omit<FixedInputProps, 'value'> & {
  title?: string;
  /** Follows the title in its row. */
  customeTitle?: ReactNode;
  /** "comment" has a border; "default" has no padding at its sides. */
  type?: 'comment' | 'default';
  backgroundColor?: ColorValue;
  /** The text shown: an edit that does not come back in it is not shown. */
  initialValue?: string;
  /** At the left end, before the field. */
  renderIcon3?: () => ReactElement | null;
  /** After the field, in this order. */
  renderIcon?: () => ReactElement | null;
  renderIcon2?: () => ReactElement | null;
  /** Sets dividers of this height between the icons. */
  iconSize?: number;
  /** At the right end. */
  btn?: ReactNode;
  renderSubTitle?: ReactNode;
  onSubTitlePress?: () => void;
  disableSubTitle?: boolean;
  /** Shown under the row. */
  error?: string;
  fontSizeInput?: number;
};

/** The titled input row of forms and composers. */
export const FormInput = ({
  title,
  customeTitle,
  type,
  backgroundColor,
  initialValue,
  renderIcon3,
  renderIcon,
  renderIcon2,
  iconSize,
  btn,
  renderSubTitle,
  onSubTitlePress,
  disableSubTitle,
  error,
  fontSizeInput = 14,
  textAlign,
  style,
  ...props
}: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  const writing = useWritingStyle({ value: initialValue, placeholder: props.placeholder });
  // a tall field has its buttons where its text ends in Persian, and where it begins in English
  const edge = { alignSelf: useTranlator().language === 'fa' ? 'flex-end' : 'flex-start' } as const;
  const divider = iconSize ? (
    <View style={[styles.divider, { height: iconSize, backgroundColor: color.COLOR_BORDER_200 }]} />
  ) : null;
  return (
    <View style={styles.container}>
      {(title || customeTitle) && (
        <View style={[styles.titleRow, { ...direction.row, backgroundColor: color.COLOR_SURFACE_100 }]}>
          <Text weight="400" style={{ color: color.COLOR_TEXT_200, ...direction.align }}>
            {title}
          </Text>
          {customeTitle}
          <View style={styles.spacer} />
        </View>
      )}
      <View
        style={[
          styles.row,
          type === 'default' && styles.defaultRow,
          type === 'comment' && [styles.commentRow, { borderColor: color.COLOR_BORDER_200 }],
          { backgroundColor: backgroundColor ?? color.COLOR_SURFACE_100 },
        ]}
      >
        {renderIcon3 && (
          <View style={[styles.icon, edge]}>
            {renderIcon3()}
            {divider}
          </View>
        )}
        <FixedInput
          accessibilityLabel={title}
          placeholderTextColor={color.COLOR_TEXT_200}
          {...props}
          value={initialValue}
          style={[
            styles.input,
            props.multiline && styles.lines,
            { color: color.COLOR_TEXT_400, fontSize: fontSizeInput, textAlign: textAlign ?? direction.align.textAlign },
            writing,
            style,
          ]}
        />
        {(renderIcon || renderIcon2) && (
          <View style={[styles.icon, edge]}>
            {renderIcon?.()}
            {renderIcon && renderIcon2 && divider}
            {renderIcon2?.()}
          </View>
        )}
        {btn ? <View style={[styles.button, edge]}>{btn}</View> : null}
      </View>
      {error ? (
        <LiveText size={12} style={[styles.error, { color: color.COLOR_RED_PRIMARY, ...direction.align }]}>
          {error}
        </LiveText>
      ) : null}
      {renderSubTitle && (
        <Pressable
          accessibilityRole="button"
          disabled={disableSubTitle}
          onPress={onSubTitlePress}
          hitSlop={7}
          style={styles.subTitle}
        >
          {renderSubTitle}
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { width: '100%', paddingHorizontal: 10 },
  titleRow: { alignItems: 'center', minHeight: 25, marginTop: 15, marginBottom: 5 },
  spacer: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: 5, paddingHorizontal: 5 },
  defaultRow: { paddingHorizontal: 0 },
  commentRow: { borderWidth: 1, borderRadius: 8 },
  input: { ...inputStyle, height: LayoutConstants.INPUT_HEIGHT },
  // the first line is level with the buttons
  lines: { lineHeight: 21, paddingVertical: (LayoutConstants.INPUT_HEIGHT - 21) / 2, textAlignVertical: 'top' },
  icon: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: LayoutConstants.INPUT_HEIGHT,
    paddingHorizontal: 12,
  },
  button: { justifyContent: 'center', minHeight: LayoutConstants.INPUT_HEIGHT },
  divider: { width: 1, marginHorizontal: 8 },
  error: { width: '100%', minHeight: 25, padding: 5 },
  subTitle: { width: '100%', minHeight: 30, flexDirection: 'row-reverse', alignItems: 'center' },
});
