import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AuthButton } from '@/ui/controls/AuthButton';
import { SegmentBtn } from '@/ui/controls/SegmentBtn';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Icons } from '@/ui/icons/Icons';
import { FormContainer } from '@/ui/inputs/FormContainer';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import { DeleteModeSheet } from '@/ui/sheets/DeleteModeSheet';
import { SheetButton } from '@/ui/sheets/SheetButton';
import { TextModeSheet } from '@/ui/sheets/TextModeSheet';
import { Text } from '@/ui/text/Text';

import { CurrentValue } from '../components/CurrentValue';
import { RadioButton } from '../components/RadioButton';
import { TargetInput } from '../components/TargetInput';
import { canChangeInDollars, getTrend } from '../target';
import { type AlarmEditor, useAlarmEditor } from '../useAlarmEditor';

const modes = ['percent', 'price'] as const;
const periods = ['1h', '24h'] as const;

const getCaption = ({ target, coin }: AlarmEditor) => {
  const isFall = getTrend(target, coin) === 'fall';
  if (target.mode === 'percent') return isFall ? 'alarm_less_than_percent' : 'alarm_more_than_percent';
  return isFall ? 'alarm_less_than_price' : 'alarm_more_than_price';
};

const PeriodRow = ({ target, choose }: Pick<AlarmEditor, 'target' | 'choose'>) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const currentIndex = useSharedValue(periods.indexOf(target.period));
  return (
    <View style={[styles.period, direction.row, { borderColor: color.COLOR_BORDER_200 }]}>
      <Text size={13} style={{ color: color.COLOR_TEXT_500 }}>
        {value.alarm_change_percent}
      </Text>
      <SegmentBtn
        noMargin
        buttons={periods.map((label, id) => ({ id, label }))}
        width={110}
        height={32}
        currentIndex={currentIndex}
        onChange={(index) => choose({ period: periods[index] })}
      />
    </View>
  );
};

/** Sets a price alarm for one asset, or changes or deletes one. */
export const AddAlarms = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const editor = useAlarmEditor();
  const { coin, target, choose } = editor;
  const modeIndex = useSharedValue(modes.indexOf(target.mode));
  const [openSheet, setOpenSheet] = useState<'delete' | 'guide'>();
  const closeSheet = () => setOpenSheet(undefined);
  const offersPercent = !editor.isNew || !coin || canChangeInDollars(coin);
  const name = (language === 'fa' && coin?.fa_name) || coin?.name;

  return (
    <Container>
      <HeaderBack navigation={navigation} title={coin ? `${name} - ${coin.symbol}` : '-'} />
      <FormContainer isSending={editor.isSaving || editor.isDone}>
        <View style={[styles.form, !offersPercent && styles.withoutModes]}>
          {offersPercent && (
            <SegmentBtn
              buttons={[
                { id: 0, label: value.alarm_segment_percent },
                { id: 1, label: value.alarm_segment_price },
              ]}
              width={LayoutConstants.WIDTH - 40}
              height={45}
              currentIndex={modeIndex}
              onChange={(index) => choose({ mode: modes[index] })}
            />
          )}
          <Text style={[direction.text, { color: color.COLOR_TEXT_500 }]}>{value[getCaption(editor)]}</Text>
          <TargetInput target={target} coin={coin} choose={choose} type={editor.type} keep={editor.keep} />
          {coin && <CurrentValue choice={target} coin={coin} />}
          {target.mode === 'percent' && <PeriodRow target={target} choose={choose} />}
          <RadioButton
            selected={editor.repeats}
            title={value.repeat_alert}
            onSelect={editor.toggleRepeats}
            onGuide={() => setOpenSheet('guide')}
          />
        </View>
      </FormContainer>
      <View style={styles.buttons}>
        <AuthButton
          title={editor.isNew ? value.alert_add_btn : value.alert_edit_btn}
          icon={editor.isNew ? Icons.Add : Icons.Edit}
          loading={editor.isSaving}
          active={!editor.isDone}
          onPress={editor.save}
        />
        {!editor.isNew && (
          <SheetButton
            title={value.alert_delete_btn}
            color={color.COLOR_RED_PRIMARY}
            backgroundColor={color.COLOR_SURFACE_200}
            onPress={() => setOpenSheet('delete')}
            style={styles.delete}
          />
        )}
      </View>
      <DeleteModeSheet
        isVisible={openSheet === 'delete' && !editor.isDone}
        title={value.delete}
        description={value.sure_delete_alarm}
        cancelTitle={value.no}
        confirmTitle={value.yes}
        onCancel={closeSheet}
        onConfirm={editor.remove}
        fetching={editor.isRemoving}
      />
      <TextModeSheet
        isVisible={openSheet === 'guide'}
        title={value.alert_title_guide}
        description={value.alert_description_guide}
        cancelTitle={value.alert_btn_guide}
        onCancel={closeSheet}
      />
    </Container>
  );
};

const styles = StyleSheet.create({
  form: { paddingHorizontal: 20, gap: 10 },
  withoutModes: { paddingTop: 16 },
  period: {
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  buttons: { paddingHorizontal: 20, paddingVertical: 12, gap: 10 },
  delete: { height: 45 },
});
