/*
 * Drives a real stack navigator that uses `pageRouter` and compares the list of open pages after
 * each move. Calls on `navigationRef` stand for moves within the app, while the imported
 * `navigate` stands for what comes from outside. The text typed into a page's field shows whether
 * that page was kept or built anew.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { TextInput } from '@/ui/inputs/TextInput';
import { navigate } from '@/ui/navigation/navigation';
import { navigationRef } from '@/ui/navigation/navigationRef';
import type { Routes } from '@/ui/navigation/routes';
import { SheetModal } from '@/ui/sheets/SheetModal';

import { pageRouter } from './pageRouter';

const Stack = createNativeStackNavigator<Routes>();

/**
 * The text lives in the page's own state, so a page that is built anew shows an empty field.
 */
const Page = () => {
  const [text, setText] = useState('');
  return <TextInput testID="field" value={text} onChangeText={setText} />;
};

const PageWithSheet = () => (
  <SheetModal isVisible holdsText>
    <Page />
  </SheetModal>
);

beforeEach(() =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator UNSTABLE_router={pageRouter}>
        <Stack.Screen name="BottomTabs" component={Page} />
        <Stack.Screen name="ChooseLanguage" component={Page} />
        <Stack.Screen name="CoinDetail" component={Page} />
        <Stack.Screen name="AddAlarms" component={Page} />
        <Stack.Screen name="Notification" component={Page} />
        <Stack.Screen name="StoryContent" component={PageWithSheet} />
      </Stack.Navigator>
    </NavigationContainer>,
    {
      wrapper: ({ children }) => (
        <LanguageProvider>
          <ThemeProvider>{children}</ThemeProvider>
        </LanguageProvider>
      ),
    },
  ),
);

/**
 * Writes each page as its name followed by the values of its parameters, such as 'CoinDetail 1
 * crypto'.
 */
const getPages = () =>
  navigationRef.getRootState()?.routes.map(({ name, params }) => [name, ...Object.values(params ?? {})].join(' '));
/**
 * Pages below the front one stay mounted, so there are several fields; the last belongs to the
 * page on top. Hidden ones are included so that covered pages count too.
 */
const getField = () => screen.getAllByTestId('field', { includeHiddenElements: true }).at(-1)!;
const write = (text: string) => userEvent.type(getField(), text);
const getText = () => getField().props.value as string;

const openCoin = (idOrSlug: number, marketKind?: 'crypto') =>
  act(() => navigationRef.navigate('CoinDetail', { idOrSlug, ...(marketKind && { marketKind }) }));
const openAlarm = () => act(() => navigationRef.navigate('AddAlarms'));
const goBack = () => act(() => navigationRef.goBack());

it('goes back to a page that is open, which begins anew for another record', async () => {
  await openCoin(1, 'crypto');
  await write('hello');
  await openAlarm();
  // The market kind is not given this time, yet the open page keeps 'crypto', because going back
  // to it merges the parameters.
  await openCoin(1);
  expect(getPages()).toEqual(['BottomTabs', 'CoinDetail 1 crypto']);
  expect(getText()).toBe('hello');

  await openAlarm();
  // Coin 1 is open at index 1, so only the tabs below it remain and a new page is pushed on them.
  // 'crypto' goes with the old page.
  await openCoin(2);
  expect(getPages()).toEqual(['BottomTabs', 'CoinDetail 2']);
  expect(getText()).toBe('');
});

it('opens what comes from outside above a text that is being written, and goes on from there', async () => {
  await openCoin(1);
  await openAlarm();
  await write('70000');
  await act(() => navigate('Notification'));
  // Coin 1 is open at index 1 but lies below Notification at index 3, which came from outside. It
  // is therefore left alone, and coin 2 opens on top.
  await openCoin(2);
  await act(() => navigate('CoinDetail', { idOrSlug: '2' })); // in front already
  expect(getPages()).toEqual(['BottomTabs', 'CoinDetail 1', 'AddAlarms', 'Notification', 'CoinDetail 2']);
  await goBack();
  // Two steps back uncover the alarm page, which was mounted all the while and still holds its
  // text.
  await goBack();
  expect(getText()).toBe('70000');
});

it('leaves the pages above the tabs for a link to a tab, unless somebody is writing there', async () => {
  // Text in a field on the tabs themselves must not keep the pages above them open.
  await write('on a tab');
  await openCoin(1);
  await act(() => navigate('BottomTabs'));
  expect(getPages()).toEqual(['BottomTabs']);

  await openAlarm();
  await write('70000');
  await act(() => navigate('Notification'));
  await act(() => navigate('BottomTabs'));
  // The half-written alarm holds back the link although Notification covers it, so nothing is
  // closed.
  expect(getPages()).toEqual(['BottomTabs', 'AddAlarms', 'Notification']);
  await goBack();
  // With the field empty there is nothing left to lose, and the same link now closes the page.
  await userEvent.clear(getField());
  await act(() => navigate('BottomTabs'));
  expect(getPages()).toEqual(['BottomTabs']);
});

it('a link to a tab leaves a page on which a sheet was covered while somebody wrote in it', async () => {
  await act(() => navigationRef.navigate('StoryContent', { id: 1 }));
  await write('Hello');
  await act(() => navigate('Notification'));
  await act(() => navigate('BottomTabs'));
  await goBack();
  await act(() => navigate('BottomTabs'));
  // Only the end is compared, but the story page could not be here if either of the two links had
  // closed it.
  expect(getPages()).toEqual(['BottomTabs', 'StoryContent 1']);
});

it('a link to a tab opens the tabs in place of the first run, whatever lies above it', async () => {
  await act(() => navigationRef.dispatch(StackActions.replace('ChooseLanguage')));
  await act(() => navigate('CoinDetail', { idOrSlug: 1 }));
  expect(getPages()).toEqual(['ChooseLanguage', 'CoinDetail 1']);
  // No tabs are open yet, so the router keeps none of the pages below and pushes the tabs onto an
  // empty stack.
  await act(() => navigate('BottomTabs'));
  expect(getPages()).toEqual(['BottomTabs']);
});
