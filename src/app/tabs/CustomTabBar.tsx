// PLACEHOLDER
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Pressable, Text, View } from 'react-native';

export const CustomTabBar = ({ state, navigation }: BottomTabBarProps & { banner?: unknown }) => (
  <View style={{ flexDirection: 'row', position: 'absolute', bottom: 0, height: 72 }}>
    {state.routes.map(({ key, name }) => (
      <Pressable key={key} onPress={() => navigation.navigate(name)} style={{ padding: 16 }}>
        <Text>{name}</Text>
      </Pressable>
    ))}
  </View>
);
