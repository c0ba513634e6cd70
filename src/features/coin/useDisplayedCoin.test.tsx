import { createStackNavigator } from '@react-navigation/stack';
