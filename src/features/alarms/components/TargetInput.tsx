/*
 * Takes the target of an alarm as typed text, with a control beside it for the unit of a price or
 * the direction of a percentage. Text and choices belong to the editor, which gets them through
 * type and choose. The mode of the target decides the input rules, the sign before the field and
 * the control that is drawn. The trend from getTrend colours both sign and text.
 */
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { SegmentBtn } from '@/ui/controls/SegmentBtn';
import { Icons } from '@/ui/icons/Icons';
import { inputStyle } from '@/ui/inputs/inputStyle';
import { TextInput } from '@/ui/inputs/TextInput';
import { useAmountField } from '@/ui/inputs/useAmountField';
import { getFontFamily } from '@/ui/text/fontFamily';
import { Text } from '@/ui/text/Text';
import { TomanSign } from '@/ui/text/TomanSign';

import { getTrend } from '../target';
import type { AlarmEditor } from '../useAlarmEditor';

const SIZE = 20;
/**
 * Limits the text of a price only; the rules for a percentage carry no length.
 */
const LONGEST_PRICE = 15;
/**
 * The buttons are built in this order and a press is looked up by index, so 1 stands for 'toman'.
 */
const units = ['usd', 'toman'] as const;
/**
 * Must keep the order of the two buttons in DirectionChoice, 0 for the fall and 1 for the rise, or
 * a press would choose the opposite.
 */
const directions = ['fall', 'rise'] as const;

type Props = Pick<AlarmEditor, 'target' | 'coin' | 'choose' | 'type' | 'keep'>;

const UnitChoice = ({ target, choose }: Pick<Props, 'target' | 'choose'>) => {
  const { value } = useTranlator();
  // The argument counts only as the starting position. When the mode goes from percent back to
  // price, the control is mounted anew and starts from the unit held in the target.
  const currentIndex = useSharedValue(units.indexOf(target.unit));
  return (
    <SegmentBtn
      noMargin
      buttons={units.map((unit, id) => ({ id, label: value[unit] }))}
      width={110}
      height={44}
      currentIndex={currentIndex}
      onChange={(index) => choose({ unit: units[index] })}
    />
  );
};

const DirectionChoice = ({ target, choose }: Pick<Props, 'target' | 'choose'>) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const currentIndex = useSharedValue(directions.indexOf(target.direction));
  return (
    <SegmentBtn
      noMargin
      showSvg
      buttons={[
        { id: 0, label: value.alarm_less_than_percent, svgIcon: Icons.Desc, tintColor: color.COLOR_RED_PRIMARY },
        { id: 1, label: value.alarm_more_than_percent, svgIcon: Icons.Asc, tintColor: color.COLOR_PRIMARY },
      ]}
      width={110}
      height={44}
      currentIndex={currentIndex}
      onChange={(index) => choose({ direction: directions[index] })}
    />
  );
};

/** The target in the colour of where it lies, beside the choice of its unit or direction. */
export const TargetInput = ({ target, coin, choose, type, keep }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const isPercent = target.mode === 'percent';
  // The mode is tested too, because a percent target also has a unit and would otherwise get the
  // Toman sign and font.
  const isToman = !isPercent && target.unit === 'toman';
  // The language follows the currency, not the language of the app.
  const priceRules = { unit: target.unit, language: isToman ? 'fa' : 'en', maxLength: LONGEST_PRICE } as const;
  const rules = isPercent ? ({ unit: 'percent' } as const) : priceRules;
  // These props are spread into the input before onFocus, so keep takes the place of an onFocus
  // from the field.
  const field = useAmountField({ ...rules, value: target.text, onChange: type });
  const trend = getTrend(target, coin);
  const trendColors = { rise: color.COLOR_CHART_UP, fall: color.COLOR_CHART_DOWN };
  // With '5' typed and a trend of 'fall' this is the falling chart colour. Without a trend, or
  // with an empty field, it stays neutral.
  const ink = trend && target.text ? trendColors[trend] : color.COLOR_TEXT_500;

  return (
    <View style={[styles.box, { borderColor: color.COLOR_BORDER_200 }]}>
      {isToman && <TomanSign fontSize={SIZE} color={ink} />}
      {isPercent && (
        <Text size={SIZE} weight="bold" aria-hidden style={{ color: ink }}>
          %
        </Text>
      )}
      <TextInput
        allowFontScaling={false}
        accessibilityLabel={isPercent ? value.alarm_segment_percent : value.alarm_segment_price}
        placeholder="0"
        placeholderTextColor={color.COLOR_TEXT_200}
        {...field}
        onFocus={keep}
        style={[styles.input, { color: ink, fontFamily: getFontFamily('bold', isToman) }]}
      />
      {isPercent ? <DirectionChoice target={target} choose={choose} /> : <UnitChoice target={target} choose={choose} />}
    </View>
  );
};

/**
 * inputStyle is spread first so that the values after it win.
 */
const styles = StyleSheet.create({
  box: {
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 5,
    borderWidth: 1,
    borderRadius: 8,
  },
  input: { ...inputStyle, height: '100%', paddingHorizontal: 4, fontSize: SIZE, textAlign: 'left' },
});
