/*
 * Offers two languages as buttons and stores the one pressed. A press sets the language, saves its
 * code, and then reads the stored flag of the introduction to choose between the tabs and the
 * `Intro` screen. The component keeps no state of its own: the language goes to the translator
 * hook and the rest to storage.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { type Language, useTranlator } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import { navigateToBottomTab } from '@/ui/navigation/navigation';
import { Text } from '@/ui/text/Text';

import { ChangeThemeHeader } from '../components/ChangeThemeHeader';

const languages: { title: string; code: Language }[] = [
  // oxlint-disable-next-line languages/persian-has-english -- each language is called by its own name
  { title: 'فارسی', code: 'fa' },
  { title: 'English', code: 'en' },
];

/** The first thing that anybody sees of the app. */
export const ChooseLanguage = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { setLanguage } = useTranlator();

  // the introduction comes next: its code is there when a language has been chosen
  useEffect(() => void import('./Intro'), []);

  // All steps share one `try`, so if setting or saving throws, the navigation is skipped, the
  // error is logged and the buttons stay there for another press.
  const choose = (code: Language) => {
    try {
      setLanguage(code);
      // Once a code is stored, `endFirstRun` leaves it alone and does not fall back to 'fa'.
      storage.set(StorageKeys.ASYNC_CHOOSED_LANGUAGE, code);
      // The flag is written by `endFirstRun`, so whoever has finished or skipped the introduction
      // does not see it again. For the others, `replace` takes this screen off the stack, and
      // going back from the introduction does not return to it.
      if (storage.get(StorageKeys.ASYNC_HIDDEN_INTRO)) navigateToBottomTab(navigation);
      else navigation.dispatch(StackActions.replace('Intro'));
    } catch (error) {
      console.error('Error setting language:', error);
    }
  };

  return (
    <Container>
      <View style={styles.top}>
        <ChangeThemeHeader />
      </View>
      <View style={styles.content}>
        <Icons.Language width={170} height={170} />
        <Text accessibilityRole="header" weight={500} size={18} style={[styles.title, { color: color.COLOR_TEXT_400 }]}>
          Choose Your Language
        </Text>
        <View style={styles.list}>
          {languages.map(({ title, code }) => (
            <Pressable
              key={code}
              accessibilityRole="button"
              onPress={() => choose(code)}
              style={({ pressed }) => [
                styles.row,
                {
                  backgroundColor: color.COLOR_SURFACE_200,
                  borderColor: color.COLOR_BORDER_200,
                  opacity: pressed ? 0.75 : 1,
                },
              ]}
            >
              <Text weight={400} size={16} style={{ color: color.COLOR_TEXT_400 }}>
                {title}
              </Text>
            </Pressable>
          ))}
        </View>
      </View>
    </Container>
  );
};

/**
 * `top` lies over the content instead of above it, so the choice is centred in the whole
 * container, and `zIndex` keeps the header in front.
 */
const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 10 },
  list: { width: LayoutConstants.WIDTH },
  row: {
    height: 50,
    marginTop: 20,
    marginHorizontal: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
