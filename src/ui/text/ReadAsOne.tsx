import { View, type ViewProps } from 'react-native';

/**
 * A name with its figures, which screen readers read as one: in the order in which they stand in the code, on whichever
 * side they are drawn. It holds nothing to press.
 */
export const ReadAsOne = (props: ViewProps) => <View accessible accessibilityRole="text" {...props} />;
