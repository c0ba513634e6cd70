/*
 * Draws the share icon and the round send button in the colours of the current theme. Neither
 * takes a colour from its caller.
 */
import Share2 from 'lucide-react-native/icons/share-2';
import { Pressable } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Circle, Path } from '@/platform/svg';

import { Artwork } from '../Artwork';
import type { IconProps } from '../icon';

/**
 * Only size, style and opacity are passed on; other icon props, `onPress` among them, have no
 * effect here.
 */
export const Share = ({ width = 24, height = 24, style, opacity }: IconProps) => {
  const { color } = useTheme();
  return (
    <Share2
      width={width}
      height={height}
      strokeWidth={1.8}
      color={color.COLOR_TEXT_400}
      style={style}
      opacity={opacity}
    />
  );
};

/** A button by itself once it is given `onPress`. */
export const SendButton = ({ onPress, accessibilityLabel, ...props }: IconProps) => {
  const { color } = useTheme();
  // The caller's props come after the defaults, so a given width replaces 35.
  const drawing = (
    <Artwork width={35} height={35} viewBox="0 0 35 35" {...props}>
      <Circle cx={17.5} cy={17.5} r={17} fill={color.COLOR_PRIMARY} />
      <Path
        d="M17.5 25V10.5M11.5 16.2L17.5 10.2L23.5 16.2"
        stroke={color.COLOR_ON_PRIMARY}
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Artwork>
  );
  // Without a handler no `Pressable` is made, so the drawing can sit inside another button.
  if (!onPress) return drawing;
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={accessibilityLabel} hitSlop={5} onPress={onPress}>
      {drawing}
    </Pressable>
  );
};
