import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Container } from '@/ui/layout/Container';

type Props = { title: string; children: ReactNode; footer?: ReactNode };

/** A page about the app: a title and a text to scroll. */
export const InformationFrame = ({ title, children, footer }: Props) => (
  <Container>
    <HeaderBack navigation={useNavigation()} title={title} />
    <ScrollView contentContainerStyle={{ padding: 20, paddingBottom: footer ? 100 : 40 }}>{children}</ScrollView>
    {footer}
  </Container>
);
