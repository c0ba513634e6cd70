import { useNavigation } from '@react-navigation/native';

import { HeaderBack } from '@/ui/headers/HeaderBack';
import type { Navigation } from '@/ui/navigation/routes';

import { PortfoCover } from './PortfoCover';
import { PortfolioPage } from './PortfolioPage';

/** What a page about the user's own portfolio shows while nobody is signed in. */
export const SignedOutPage = ({ title }: { title: string }) => {
  const navigation = useNavigation<Navigation>();
  return (
    <PortfolioPage>
      <HeaderBack navigation={navigation} title={title} />
      <PortfoCover variant="signedOut" onPress={() => navigation.navigate('Login')} />
    </PortfolioPage>
  );
};
