import { useNavigation } from '@react-navigation/native';
import { Button, View } from 'react-native';

import { sharedStyles } from '@/ui/layout/Container';
import { Indicator } from '@/ui/loading/Indicator';

/** An empty page to try things on. */
export const Develop = () => {
  const navigation = useNavigation();
  return (
    <View style={sharedStyles.splash}>
      <Button title="back" onPress={() => navigation.goBack()} />
      <Indicator />
    </View>
  );
};
