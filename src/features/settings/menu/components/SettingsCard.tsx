/*
 * The card with the settings that can be changed in the menu itself, followed by links to pages
 * with further ones. Theme, language and font size act at once through their hooks or controls.
 * The chart colour is only reported to the parent, which owns the sheet for it.
 */
import { View } from 'react-native';

import { type Language, useTranlator } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { useTheme } from '@/core/theme/theme';
import { ChoiceControl } from '@/ui/controls/ChoiceControl';
import { LayoutConstants } from '@/ui/layout/constants';

import { useMenuNavigation } from '../useMenuNavigation';
import { ChartColorRow } from './ChartColorRow';
import { FontSizeSlider } from './FontSizeSlider';
import { MenuCard, MenuLink, MenuRow } from './MenuCard';

/**
 * Worked out once when the module loads, from fixed layout constants, so it doesn't follow a later
 * change of the window.
 */
const THEME_WIDTH = LayoutConstants.WIDTH - LayoutConstants.SLIDE_MENU_MARGIN_LEFT - 70;
/** On narrow phones no less than its names need. */
const LANGUAGE_WIDTH = Math.max(104, THEME_WIDTH - 90);
const CHOICE_HEIGHT = 32;

/**
 * The account link needs a signed-in user. For guests the condition yields false, which MenuCard
 * drops together with its line.
 */
export const SettingsCard = ({ isSignedIn, onPressColor }: { isSignedIn: boolean; onPressColor: () => void }) => {
  const { themeType, toggleTheme } = useTheme();
  const { value, language, setLanguage } = useTranlator();
  const { openPage } = useMenuNavigation();

  // Two steps with different reach: the first changes the language of the running app, the second
  // stores the choice under the key that keeps it beyond this run.
  const chooseLanguage = (choice: Language) => {
    setLanguage(choice);
    storage.set(StorageKeys.ASYNC_CHOOSED_LANGUAGE, choice);
  };

  return (
    <MenuCard>
      <View style={{ paddingVertical: 10 }}>
        <ChoiceControl
          choices={[
            { name: 'auto', label: value.auto },
            { name: 'dark', label: value.dark },
            { name: 'light', label: value.light },
          ]}
          current={themeType}
          onChoose={toggleTheme}
          width={THEME_WIDTH}
          height={CHOICE_HEIGHT}
          noMargin
        />
      </View>
      <MenuRow label={value.menu_font_size}>
        <FontSizeSlider />
      </MenuRow>
      <ChartColorRow onPress={onPressColor} />
      <MenuRow label={value.menu_language}>
        <ChoiceControl
          choices={[
            { name: 'en', label: value.menu_language_english },
            { name: 'fa', label: value.menu_language_farsi },
          ]}
          current={language}
          onChoose={chooseLanguage}
          width={LANGUAGE_WIDTH}
          height={CHOICE_HEIGHT}
          noMargin
        />
      </MenuRow>
      <MenuLink label={value.menu_security_settings} onPress={() => openPage('Lock')} />
      {isSignedIn && <MenuLink label={value.security_account_title} onPress={() => openPage('EditProfile')} />}
    </MenuCard>
  );
};
