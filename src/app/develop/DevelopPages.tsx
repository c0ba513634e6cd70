import { NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { address } from './address';
import { type DevelopPage, developPages } from './pages';

const names = Object.keys(developPages) as DevelopPage[];

const Choice = ({ onPress, children }: { onPress: () => void; children: ReactNode }) => {
  const { color } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={{ minHeight: 44, justifyContent: 'center', padding: 8 }}
    >
      <Text style={{ color: color.COLOR_PRIMARY }}>{children}</Text>
    </Pressable>
  );
};

/** Everything the app is made of, on one screen for each kind, to look at in both languages and themes. */
export const DevelopPages = () => {
  const { color, theme, toggleTheme } = useTheme();
  const { language, setLanguage } = useTranlator();
  const [name, setName] = useState<DevelopPage | undefined>(address.developPage);
  const Page = name && developPages[name];
  return (
    <View style={{ flex: 1, backgroundColor: color.COLOR_SURFACE_100 }}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
        {Page && <Choice onPress={() => setName(undefined)}>pages</Choice>}
        <Choice onPress={() => toggleTheme(theme === 'dark' ? 'light' : 'dark')}>theme</Choice>
        <Choice onPress={() => setLanguage(language === 'fa' ? 'en' : 'fa')}>language</Choice>
      </View>
      {Page ? (
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Page />
        </NavigationContainer>
      ) : (
        <ScrollView>
          {names.map((each) => (
            <Choice key={each} onPress={() => setName(each)}>
              {each}
            </Choice>
          ))}
        </ScrollView>
      )}
    </View>
  );
};
