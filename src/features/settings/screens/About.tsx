/*
 * A plain page of two headed paragraphs, about the app and its mission, with all texts taken from
 * the current language.
 */
import { useTranlator } from '@/core/language/language';

import { InformationFrame } from '../information/components/InformationFrame';
import { Paragraph } from '../information/components/Paragraph';

export const About = () => {
  const { value } = useTranlator();
  // The same text serves as page title and first heading.
  return (
    <InformationFrame title={value.about}>
      <Paragraph heading>{value.about}</Paragraph>
      <Paragraph>{value.about1}</Paragraph>
      <Paragraph heading>{value.mission}</Paragraph>
      <Paragraph>{value.about2}</Paragraph>
    </InformationFrame>
  );
};
