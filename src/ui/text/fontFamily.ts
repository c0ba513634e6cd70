import { fontStack } from '@/platform/fonts';

export type FontWeight =
  | ('400' | '500' | '600' | '700' | '800' | '900' | 'thin' | 'light' | 'regular' | 'medium' | 'bold' | 'black')
  | (400 | 500 | 600 | 700 | 800 | 900);

type Families = Partial<Record<string, string>>;

const latinDigits: Families = {
  400: 'Vazirmatn-Regular',
  500: 'Vazirmatn-Medium',
  600: 'Vazirmatn-SemiBold',
  700: 'Vazirmatn-Bold',
  800: 'Vazirmatn-ExtraBold',
  900: 'Vazirmatn-Black',
  thin: 'Vazir-Thin-UI',
  light: 'Vazir-Light-UI',
  medium: 'Vazir-Medium-UI',
  bold: 'Vazir-Bold-UI',
  black: 'Vazir-Black-UI',
};

/** Families that draw every digit as a Persian one; they know the named weights only. */
const persianDigits: Families = {
  thin: 'Vazir-Thin-FD-WOL-UI',
  light: 'Vazir-Light-FD-WOL-UI',
  medium: 'Vazir-Medium-FD-WOL-UI',
  bold: 'Vazir-Bold-FD-WOL-UI',
  black: 'Vazir-Black-FD-WOL-UI',
};

export const getFontFamily = (weight: FontWeight = 'regular', farsiNum = false) =>
  fontStack(
    farsiNum ? (persianDigits[weight] ?? 'Vazir-Regular-FD-WOL-UI') : (latinDigits[weight] ?? 'Vazir-Regular-UI'),
  );
