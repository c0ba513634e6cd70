import { useNavigation } from '@react-navigation/native';

import { CoinModel } from '@/data/coins/coin';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Container } from '@/ui/layout/Container';

import { ChatScreen } from './ChatScreen';

/** A chat of nothing yet: it shows how one looks. */
export const NewChat = () => (
  <Container>
    <HeaderBack navigation={useNavigation()} />
    <ChatScreen entity={CoinModel()} type="market" />
  </Container>
);
