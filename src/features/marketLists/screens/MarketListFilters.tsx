/*
 * Lets the user edit the filters of a market on a page of their own. useAdvancedFilters holds the
 * draft and its error; select fields are edited in a sheet opened by key, ranges in place.
 * Applying returns a failure or nothing: a failure keeps the page open and scrolls to its field,
 * success goes back to the previous screen. Clearing goes back without such a check.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import type { Routes } from '@/ui/navigation/routes';
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet';
import { Text } from '@/ui/text/Text';

import { getSheetFields } from '../advancedDraft';
import { getErrorText, getRangeSubtitle } from '../advancedTexts';
import { getChoices } from '../choices';
import { FilterActions } from '../components/FilterActions';
import { RangeFieldBlock } from '../components/RangeFieldBlock';
import { SelectFieldRow } from '../components/SelectFieldRow';
import { getField } from '../parseConfig';
import { useAdvancedFilters } from '../useAdvancedFilters';

/** The filters of a market that need more room than the list has. */
export const MarketListFilters = () => {
  const navigation = useNavigation();
  const { kind } = useRoute<RouteProp<Routes, 'MarketListFilters'>>().params;
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  const { config, draft, error, select, changeRange, apply, clear } = useAdvancedFilters(kind);
  // Key of the select field whose sheet is open, undefined while none is.
  const [openKey, setOpenKey] = useState<string>();
  const scroll = useRef<KeyboardAwareScrollViewRef>(null);
  // Top of each field within the scroll content. A ref holds it, so measuring causes no render.
  const tops = useRef(new Map<string, number>());

  const { title, fa_title, intro, fa_intro } = config.advanced_sheet;
  // Looked up by key on each render, so the sheet shows the field as the current configuration has
  // it.
  const openField = getField(config, openKey ?? '');
  const isPersian = language === 'fa';
  // Unlike the title, this has no fallback: without a text in the chosen language, no introduction
  // is shown.
  const introduction = isPersian ? fa_intro : intro;

  const leave = () => {
    // a second press must not close the list too
    if (navigation.isFocused()) navigation.goBack();
  };

  const applyAndLeave = () => {
    // The returned failure is used because the error from the hook belongs to the render that
    // created this function and would still be the old one here.
    const failure = apply();
    if (!failure) leave();
    // Undefined without a failure, and also for a field that has not been laid out.
    const top = failure && tops.current.get(failure.field);
    // Compared with undefined because 0 is a valid top. The 16 leaves some room above the field,
    // and Math.max stops at the start: a top of 300 scrolls to 284, one of 10 to 0.
    if (top !== undefined) scroll.current?.scrollTo({ y: Math.max(0, top - 16), animated: true });
  };

  const clearAndLeave = () => {
    clear();
    leave();
  };

  // onLayout measures against the direct parent, so each field's View has to stay a direct child
  // of the scroll content for its top to fit scrollTo. A range has a line above it unless it comes
  // first. With "handled", a tap on a control works while the keyboard is open instead of only
  // closing it. A field missing from the draft falls back to empty text, which keeps the inputs
  // controlled. The sheet is mounted only while a select field is open; choosing an option edits
  // the draft, and onClose forgets the key.
  return (
    <Container>
      <Header
        navigation={navigation}
        title={getLocalizedLabel({ name: title, fa_name: fa_title }, language) || value.market_list_filters}
      />
      <KeyboardAwareScrollView
        ref={scroll}
        bottomOffset={24}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {introduction ? (
          <Text
            size={12}
            style={[
              styles.intro,
              {
                color: color.COLOR_TEXT_200,
                ...direction.text,
              },
            ]}
          >
            {introduction}
          </Text>
        ) : null}
        {getSheetFields(config).map((field, index) => (
          <View
            key={field.key}
            onLayout={({ nativeEvent }) => tops.current.set(field.key, nativeEvent.layout.y)}
            style={[
              styles.field,
              field.type === 'range' && index > 0 && [styles.rule, { borderTopColor: color.COLOR_BORDER_100 }],
            ]}
          >
            {field.type === 'select' ? (
              <SelectFieldRow field={field} value={draft.selects[field.key] ?? ''} onOpen={setOpenKey} />
            ) : (
              <RangeFieldBlock
                field={field}
                subtitle={getRangeSubtitle(config, draft, field, language)}
                value={draft.ranges[field.key] ?? { min: '', max: '' }}
                error={error?.field === field.key ? getErrorText(error, field, language, value) : undefined}
                onChange={changeRange}
              />
            )}
          </View>
        ))}
      </KeyboardAwareScrollView>
      <FilterActions onApply={applyAndLeave} onClear={clearAndLeave} />
      {openField?.type === 'select' && (
        <ChoiceSheet
          visible
          title={getLocalizedLabel(openField, language)}
          options={getChoices(openField.options, language)}
          selectedKey={draft.selects[openField.key]}
          onSelect={(key) => select(openField.key, key)}
          onClose={() => setOpenKey(undefined)}
        />
      )}
    </Container>
  );
};

/**
 * The line sets only its width here; its colour comes from the theme and is added while rendering.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { paddingHorizontal: 20, paddingBottom: 32 },
  intro: { lineHeight: 20, paddingTop: 12 },
  field: { paddingVertical: 18 },
  rule: { borderTopWidth: 1 },
});
