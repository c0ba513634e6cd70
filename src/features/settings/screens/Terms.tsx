/*
 * Shows the terms as a web page built from the language, the theme's colours and the text ratio,
 * so a change in any of them yields new HTML.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { useText } from '@/core/screen/textSize';
import { useTheme } from '@/core/theme/theme';
import { WebPage } from '@/platform/WebPage';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Container } from '@/ui/layout/Container';

import { buildTermsPage } from '../information/terms/page';

/** The terms of use and the privacy policy. */
export const Terms = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  // Without a ratio the text keeps its plain size.
  const { ratio = 1 } = useText();
  // Used as the web view's key: a new number makes React discard the old view and mount another.
  // Two failures reported from the same render set the same number and cause one remount.
  const [drawing, setDrawing] = useState(0);
  return (
    <Container>
      <HeaderBack navigation={navigation} title={value.terms} />
      <WebPage
        key={drawing}
        html={buildTermsPage(language, color, ratio)}
        backgroundColor={color.COLOR_SURFACE_100}
        fixedScale
        softwareDrawing
        // phones short of memory end a web view's process, which leaves it white
        onFailure={() => setDrawing(drawing + 1)}
      />
    </Container>
  );
};
