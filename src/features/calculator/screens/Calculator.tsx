import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import type { CoinModel } from '@/data/coins/coin';
import { SegmentBtn } from '@/ui/controls/SegmentBtn';
import { Header } from '@/ui/headers/Header';
import { FormContainer } from '@/ui/inputs/FormContainer';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import { useTabBarInset } from '@/ui/layout/useTabBarInset';
import type { Routes } from '@/ui/navigation/routes';

import { CalculateCoins } from '../components/CalculateCoins';
import { Investment } from '../components/Investment';
import { useConverter } from '../useConverter';
import { useDollarRate } from '../useDollarRate';
import { useInvestmentCoin } from '../useInvestmentCoin';

const [CONVERTER, INVESTMENT] = [0, 1];

/** The converter between two assets and the return of an investment; in English also a tab. */
export const Calculator = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'Calculator'>>();
  const { value } = useTranlator();
  const tabBarInset = useTabBarInset();
  const currentIndex = useSharedValue(params?.initScreen === 'Roi' ? INVESTMENT : CONVERTER);
  const [tab, setTab] = useState(() => currentIndex.get());
  const converter = useConverter();
  const dollar = useDollarRate();
  const investment = useInvestmentCoin(converter.first.coin);

  const chooseCoin = (id: number, onChoose: (coin: CoinModel) => void) =>
    navigation.navigate('ChooseCoins', { id, callbackData: (_id, coin) => onChoose(coin) });

  return (
    <Container>
      {params && <Header navigation={navigation} title={value.calculator} />}
      <View style={styles.tabs}>
        <SegmentBtn
          noMargin
          buttons={[
            { id: CONVERTER, label: value.convert },
            { id: INVESTMENT, label: value.roi },
          ]}
          width={LayoutConstants.WIDTH - 40}
          height={40}
          currentIndex={currentIndex}
          onChange={setTab}
        />
      </View>
      <FormContainer>
        {tab === CONVERTER ? (
          <CalculateCoins
            converter={converter}
            dollar={dollar}
            onClickChangeCoin={(side) =>
              chooseCoin(side === 'first' ? 1 : 2, (coin) => converter.changeCoin(side, coin))
            }
          />
        ) : (
          <Investment firstCoin={investment.coin} onClickChangeCoin={() => chooseCoin(1, investment.choose)} />
        )}
        <View style={{ height: tabBarInset }} />
      </FormContainer>
    </Container>
  );
};

const styles = StyleSheet.create({ tabs: { paddingVertical: 16 } });
