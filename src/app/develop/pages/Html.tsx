/*
 * Draws a chosen HTML sample with the app's own HTML component. One row of buttons picks the
 * sample, and a second sets the font size and the text ratio. The sample name is local state,
 * while both sizes go through shared hooks.
 */
import { useState } from 'react';
import { Pressable, ScrollView, useWindowDimensions, View } from 'react-native';

import { useText } from '@/core/screen/textSize';
import { useFontSizeSetting } from '@/core/settings/appSettings';
import { useTheme } from '@/core/theme/theme';
import { WebDisplay } from '@/ui/html/WebDisplay';
import { Text } from '@/ui/text/Text';

import { article, longArticle } from './html/article';
import { hostileSamples } from './html/hostile';

/**
 * The hostile samples are spread last, so one with the name of an earlier entry would replace it.
 */
const samples: Record<string, string> = { article, '500 KB': longArticle, ...hostileSamples };
const sizes = ['small', 'default', 'large'];

/** Articles and hostile samples, drawn as on the screens of the app. */
export const Page = () => {
  const { color } = useTheme();
  const { width } = useWindowDimensions();
  const { defaultFontSize, setDefaultFontSize } = useFontSizeSetting();
  // Both values can be missing. The ratio then counts as 1 and pressing its button does nothing.
  const { ratio = 1, setRatio } = useText();
  const [name, setName] = useState('article');
  const html = samples[name] ?? '';

  // The title doubles as the React key, so titles within one row must differ.
  const choice = (title: string, isChosen: boolean, choose: () => void) => (
    <Pressable
      key={title}
      accessibilityRole="button"
      onPress={choose}
      style={{ minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 }}
    >
      <Text size={12} weight={isChosen ? 'bold' : 'regular'} style={{ color: color.COLOR_PRIMARY }}>
        {title}
      </Text>
    </Pressable>
  );

  // The sample name is the key of the display, so a new sample starts with a fresh component
  // rather than updating the old one. The ratio button goes from 1 to 1.3, and from any other
  // value back to 1.
  return (
    <View style={{ flex: 1 }}>
      <ScrollView horizontal style={{ flexGrow: 0 }}>
        {Object.keys(samples).map((each) => choice(each, each === name, () => setName(each)))}
      </ScrollView>
      <View style={{ flexDirection: 'row' }}>
        {sizes.map((each) => choice(each, each === defaultFontSize, () => setDefaultFontSize(each)))}
        {choice(`× ${ratio}`, false, () => setRatio?.(ratio === 1 ? 1.3 : 1))}
      </View>
      <WebDisplay key={name} html={html} width={width - 30} virtualized />
    </View>
  );
};
