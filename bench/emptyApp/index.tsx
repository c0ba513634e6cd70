/*
 * Mounts a nearly empty app: the providers wrap a stack, which holds a drawer, which holds tabs,
 * which show one word. Each navigator has a single screen, so the first render passes through all
 * three levels. Importing the module is enough to start it, as the root component is registered at
 * the end.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

const Stack = createNativeStackNavigator();
const Drawer = createDrawerNavigator();
const Tab = createBottomTabNavigator();
/**
 * Made once outside the component, so that a new render keeps the same client and its cache.
 */
const queryClient = new QueryClient();

/**
 * bench/phoneStart/empty.ts passes this same word to start, so change both together.
 */
const Home = () => <Text>ready</Text>;
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="Home" component={Home} />
  </Tab.Navigator>
);
const Menu = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="Tabs" component={Tabs} />
  </Drawer.Navigator>
);

/** The libraries of the app's first screen with nothing in them: what the start costs at the least. */
const App = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <GestureHandlerRootView style={{ flex: 1 }}>
      <KeyboardProvider>
        <QueryClientProvider client={queryClient}>
          <BottomSheetModalProvider>
            <NavigationContainer>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Menu" component={Menu} />
              </Stack.Navigator>
            </NavigationContainer>
          </BottomSheetModalProvider>
        </QueryClientProvider>
      </KeyboardProvider>
    </GestureHandlerRootView>
  </SafeAreaProvider>
);

// A side effect of the import; nothing is exported.
registerRootComponent(App);
