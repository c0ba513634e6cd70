import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { AuthButton } from '@/ui/controls/AuthButton';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Icons } from '@/ui/icons/Icons';
import { FormContainer } from '@/ui/inputs/FormContainer';
import { FormInput } from '@/ui/inputs/FormInput';
import { Container } from '@/ui/layout/Container';
import { DeleteModeSheet } from '@/ui/sheets/DeleteModeSheet';
import { TextModeSheet } from '@/ui/sheets/TextModeSheet';
import { Text } from '@/ui/text/Text';

import { nameWords } from '../components/nameWords';
import { useWatchlistEditor } from '../useWatchlistEditor';

type Sheet = 'deletion' | 'default' | 'public';

/** Makes a watchlist, or renames, publishes or deletes one. */
export const WatchListCreateEdit = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const { bottom } = useSafeAreaInsets();
  const editor = useWatchlistEditor();
  const [sheet, setSheet] = useState<Sheet>();
  // its texts stay while it closes
  const [guide, setGuide] = useState<Sheet>('default');
  const closeSheet = () => setSheet(undefined);
  const explain = (subject: Sheet) => {
    setGuide(subject);
    setSheet(subject);
  };

  return (
    <Container>
      <HeaderBack navigation={navigation} title={value.all_my_watchlist} />
      <FormContainer isSending={editor.isSaving || editor.isDone}>
        <View style={styles.form}>
          <View style={styles.name}>
            <FormInput
              type="comment"
              accessibilityLabel={nameWords[language]}
              placeholder={nameWords[language]}
              initialValue={editor.name}
              onChangeText={editor.setName}
            />
          </View>
          <SwitchRow
            title={value.select_default}
            active={editor.isDefault}
            onPress={editor.flipDefault}
            onGuide={() => explain('default')}
          />
          <SwitchRow
            title={value.publish_watchlist}
            active={editor.isPublic}
            onPress={editor.flipPublic}
            onGuide={() => explain('public')}
          />
          {!editor.isNew && (
            <Pressable
              accessibilityRole="button"
              onPress={() => setSheet('deletion')}
              style={({ pressed }) => [
                styles.delete,
                { ...direction.row, borderColor: color.COLOR_RED_PRIMARY, opacity: pressed ? 0.75 : 1 },
              ]}
            >
              <Icons.Delete width={20} height={20} stroke={color.COLOR_RED_PRIMARY} />
              <Text style={{ color: color.COLOR_RED_PRIMARY }}>{value.remove_watchlist}</Text>
            </Pressable>
          )}
        </View>
      </FormContainer>
      <KeyboardStickyView offset={{ opened: bottom }}>
        <View style={[styles.footer, { backgroundColor: color.COLOR_SURFACE_100 }]}>
          <AuthButton
            title={value.save_change}
            loading={editor.isSaving}
            active={!editor.isDone}
            onPress={editor.save}
          />
        </View>
      </KeyboardStickyView>
      <DeleteModeSheet
        isVisible={sheet === 'deletion' && !editor.isDone}
        title={value.delete}
        description={value.delete_edit_watchlist}
        cancelTitle={value.no}
        confirmTitle={value.yes}
        onCancel={closeSheet}
        onConfirm={editor.remove}
        fetching={editor.isRemoving}
      />
      <TextModeSheet
        isVisible={sheet === 'default' || sheet === 'public'}
        title={guide === 'default' ? value.select_default : value.publish_watchlist}
        description={guide === 'default' ? value.select_default_desc : value.publish_watchlist_desc}
        onCancel={closeSheet}
      />
    </Container>
  );
};

const styles = StyleSheet.create({
  form: { paddingHorizontal: 20, paddingTop: 16 },
  // the field brings a margin of its own
  name: { marginHorizontal: -10, marginBottom: 16 },
  delete: {
    height: 50,
    marginTop: 6,
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
  },
  footer: { paddingHorizontal: 20, paddingVertical: 12 },
});
