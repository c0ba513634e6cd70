/*
 * A page of two headed paragraphs whose body comes from resourceTexts, while its title comes from
 * the shared translations.
 */
import { useTranlator } from '@/core/language/language';

import { InformationFrame } from '../information/components/InformationFrame';
import { Paragraph } from '../information/components/Paragraph';
import { resourceTexts } from '../information/resourceTexts';

/** Who makes the app, and where its figures come from. */
export const Resource = () => {
  const { value, language } = useTranlator();
  // Needs an entry for each language the app offers; the texts change as soon as the language
  // does.
  const texts = resourceTexts[language];
  return (
    <InformationFrame title={value.info}>
      <Paragraph heading>{texts.about}</Paragraph>
      <Paragraph>{texts.aboutText}</Paragraph>
      <Paragraph heading>{texts.sources}</Paragraph>
      <Paragraph>{texts.sourcesText}</Paragraph>
    </InformationFrame>
  );
};
