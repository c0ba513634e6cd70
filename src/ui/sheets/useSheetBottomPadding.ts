import { useSafeAreaInsets } from 'react-native-safe-area-context';

const ANDROID_SHEET_MIN_BOTTOM_INSET = 48;

/** The space under a sheet's content that keeps it above the phone's gesture or button bar. */
export const useSheetBottomPadding = (extra = 20) =>
  extra + Math.max(useSafeAreaInsets().bottom, ANDROID_SHEET_MIN_BOTTOM_INSET);
