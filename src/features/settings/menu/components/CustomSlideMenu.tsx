/*
 * Draws the content of the settings drawer: a profile or sign-in card, settings, links, logout and
 * social accounts. The exported component follows the drawer's status and hands its close function
 * to Menu, which puts it into CloseDrawerContext so that cards deep inside can close the drawer
 * before they navigate. Menu also owns which sheet is open; the cards only report presses upwards.
 * The sheets stand beside the scrolled content, not in it, so they don't move with it.
 */
import { useDrawerStatus } from '@react-navigation/drawer';
import { Activity, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranlator } from '@/core/language/language';
import { useChartColorSetting } from '@/core/settings/appSettings';
import { useTheme } from '@/core/theme/theme';
import { useIsSignedIn } from '@/data/session/owner';
import { useProfileData } from '@/features/profile';
import { device } from '@/platform/device';
import { Inert } from '@/platform/Inert';
import { Icons } from '@/ui/icons/Icons';
import { useOpenLayer } from '@/ui/layout/openLayers';
import { Text } from '@/ui/text/Text';

import { links } from '../links';
import { CloseDrawerContext, useMenuNavigation } from '../useMenuNavigation';
import { ChartColorSheet } from './ChartColorSheet';
import { LogoutSheet } from './LogoutSheet';
import { MenuCard, MenuLink } from './MenuCard';
import { ProfileCard, SignInButton } from './MenuHeader';
import { SettingsCard } from './SettingsCard';
import { SocialLinks } from './SocialLinks';

/**
 * Has to be drawn below CloseDrawerContext: outside it openLink would find the context's empty
 * default and leave the drawer open. Of the three links only the terms differ by language.
 */
const LinksCard = () => {
  const { value, language } = useTranlator();
  const { openLink } = useMenuNavigation();
  return (
    <MenuCard>
      <MenuLink label={value.menu_roles} onPress={() => openLink(links.terms[language])} />
      <MenuLink label={value.support} onPress={() => openLink(links.support)} />
      <MenuLink label={value.menu_about} onPress={() => openLink(links.about)} />
    </MenuCard>
  );
};

const Menu = ({ closeDrawer }: { closeDrawer: () => void }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { bottom } = useSafeAreaInsets();
  const profile = useProfileData();
  const isSignedIn = useIsSignedIn();
  const { defaultChartColor, setDefaultChartColor } = useChartColorSetting();
  // One value for both sheets, so they can't be open together; undefined means neither. The logout
  // sheet stays mounted and is told whether to show, while the colour sheet exists only as long as
  // it is open, so state kept inside it starts afresh each time.
  const [sheet, setSheet] = useState<'color' | 'logout'>();
  const closeSheet = () => setSheet(undefined);

  return (
    <CloseDrawerContext value={closeDrawer}>
      <View style={[styles.menu, { backgroundColor: color.COLOR_SURFACE_200, paddingBottom: bottom + 12 }]}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {isSignedIn ? <ProfileCard profile={profile} /> : <SignInButton />}
          <SettingsCard isSignedIn={isSignedIn} onPressColor={() => setSheet('color')} />
          <LinksCard />
          {isSignedIn && (
            <MenuCard>
              <MenuLink label={value.menu_logout} onPress={() => setSheet('logout')}>
                <Icons.Exit width={20} height={20} stroke={color.COLOR_RED_PRIMARY} />
              </MenuLink>
            </MenuCard>
          )}
        </ScrollView>
        <SocialLinks />
        {isSignedIn && (
          <Text size={11} style={[styles.version, { color: color.COLOR_TEXT_200 }]}>
            Version {device.appVersion()}
          </Text>
        )}
      </View>
      <LogoutSheet isVisible={sheet === 'logout'} onClose={closeSheet} />
      {sheet === 'color' && (
        <ChartColorSheet
          isVisible
          title={value.menu_select_color}
          cancelTitle={value.cancel}
          confirmTitle={value.confirm}
          defaultChartColor={defaultChartColor}
          onCancel={closeSheet}
          onConfirm={(chosen) => {
            // Confirming without a choice leaves the setting as it was.
            if (chosen) setDefaultChartColor(chosen);
          }}
        />
      )}
    </CloseDrawerContext>
  );
};

/** The settings menu beside the tabs. It is drawn ahead, but only once the start has nothing better to do. */
export const CustomSlideMenu = ({ navigation }: { navigation: { closeDrawer: () => void } }) => {
  const isOpen = useDrawerStatus() === 'open';
  // Until the first opening, Activity renders the menu hidden, at low priority and without running
  // its effects. Afterwards this stays true, so closing the drawer neither hides the tree again
  // nor undoes its effects; then only Inert changes.
  const [wasOpened, setWasOpened] = useState(isOpen);
  // Set while rendering, so React repeats this component at once instead of first drawing the
  // children with the old value. The second condition ends the repetition.
  if (isOpen && !wasOpened) setWasOpened(true);
  useOpenLayer({ open: isOpen, onBack: () => navigation.closeDrawer() });
  return (
    <Activity mode={wasOpened ? 'visible' : 'hidden'}>
      <Inert when={!isOpen}>
        <Menu closeDrawer={() => navigation.closeDrawer()} />
      </Inert>
    </Activity>
  );
};

const styles = StyleSheet.create({
  menu: { flex: 1, paddingHorizontal: 20, paddingTop: 20, borderTopLeftRadius: 24, borderBottomLeftRadius: 24 },
  cards: { gap: 10 },
  version: { textAlign: 'center', marginTop: 4 },
});
