/*
 * Lays the entries of the tools list out in a grid of three columns under a header with a back
 * button.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Container } from '@/ui/layout/Container';

import { ToolBox } from '../information/components/ToolBox';
import { tools } from '../information/tools';

/** Shortcuts to pages of the app's site. */
export const Tools = () => {
  const navigation = useNavigation();
  const { value } = useTranlator();
  // Applied to each row of the grid, so the entries within a row follow the reading direction
  // while the rows still run from top to bottom.
  const direction = useDirection();
  return (
    <Container>
      <HeaderBack navigation={navigation} title={value.cointab4} />
      <FlatList
        data={tools}
        numColumns={3}
        columnWrapperStyle={direction.row}
        renderItem={({ item }) => <ToolBox tool={item} />}
        contentContainerStyle={{ padding: 8, paddingBottom: 80 }}
      />
    </Container>
  );
};
