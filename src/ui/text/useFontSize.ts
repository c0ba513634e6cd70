import { useText } from '@/core/screen/textSize';
import { useFontSizeSetting } from '@/core/settings/appSettings';

const getStep = (setting: string) => {
  if (setting === 'small') return -2;
  return setting === 'large' ? 2 : 0;
};

/** The size a text is drawn in: the designed one, moved by the user's setting and scaled by the text-size ratio. */
export const useFontSize = (size?: number, fontScale = true) => {
  const { ratio } = useText();
  const { defaultFontSize } = useFontSizeSetting();
  const scale = fontScale && ratio ? ratio : 1;
  return ((size || 14) + getStep(defaultFontSize)) * scale;
};
