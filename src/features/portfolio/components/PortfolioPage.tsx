/*
 * Wraps a page in the container and the portfolio guard, and gives the guard a back header so that
 * the user can still leave while the portfolio is locked.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { useTranlator } from '@/core/language/language';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Container } from '@/ui/layout/Container';

import { PortfolioGuard } from './PortfolioGuard';

/** A page above the tabs that shows something of the portfolio. */
export const PortfolioPage = ({ children }: { children: ReactNode }) => {
  const navigation = useNavigation();
  const { value } = useTranlator();
  return (
    <Container>
      <PortfolioGuard header={<HeaderBack navigation={navigation} title={value.tab2} />}>{children}</PortfolioGuard>
    </Container>
  );
};
