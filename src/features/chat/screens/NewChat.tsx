import { useNavigation } from '@react-navigation/native';

import { CoinModel } from '@/data/coins/coin';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Container } from '@/ui/layout/Container';

import { ChatScreen } from './ChatScreen';

const nothing = CoinModel();

/** A chat of nothing yet: it shows how one looks. */
export const NewChat = () => (
  <Container>
    <HeaderBack navigation={useNavigation()} />
    <ChatScreen entity={nothing} type="market" />
  </Container>
);
