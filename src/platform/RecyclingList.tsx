export { LegendList as RecyclingList } from '@legendapp/list/react-native';
