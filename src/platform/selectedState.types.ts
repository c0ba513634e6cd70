import type { AccessibilityProps } from 'react-native';

export type SelectedState = (selected?: boolean) => AccessibilityProps;
