import { useText } from '@/core/screen/textSize';
import { useFontSizeSetting } from '@/core/settings/appSettings';

const getStep = (setting: string) => {
  if (setting === 'small') return -2;
  return setting === 'large' ? 2 : 0;
};

/** What the user's setting adds to every designed size. */
export const useFontStep = () => getStep(useFontSizeSetting().defaultFontSize);

/** The size a text is drawn in: the designed one, moved by the user's setting and scaled by the text-size ratio. */
export const useFontSize = (size?: number, fontScale = true) => {
  const { ratio } = useText();
  const step = useFontStep();
  const scale = fontScale && ratio ? ratio : 1;
  return ((size || 14) + step) * scale;
};
