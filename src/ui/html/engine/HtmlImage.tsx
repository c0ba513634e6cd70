import { Image } from 'expo-image';
import { memo, useState } from 'react';
import { Pressable, View } from 'react-native';

import { usePictureFailure } from '../../images/usePictureFailure';
import type { HtmlLook } from './look';
import { drawParagraph } from './Paragraph';

type Props = {
  uri: string;
  alt: string;
  /** The largest width. */
  width: number;
  /** Width to height, when the HTML tells. */
  aspectRatio?: number;
  /** Opened by a press, which otherwise shows the picture. */
  link?: string;
  look: HtmlLook;
};

/** The shape of most pictures in articles, until the real one is known. */
const USUAL_SHAPE = 1.6;

/** A picture between paragraphs. Memoised by hand: an article redraws whenever its pictures may load. */
export const HtmlImage = memo(function HtmlImage({ uri, alt, width, aspectRatio, link, look }: Props) {
  const { theme, loadImages, onLinkPress, onImagePress } = look;
  const [measured, setMeasured] = useState<number>();
  const { hasFailed: failed, fail } = usePictureFailure(uri);

  const frame = {
    width: '100%',
    maxHeight: 800,
    aspectRatio: aspectRatio ?? measured ?? USUAL_SHAPE,
    borderRadius: 8,
    backgroundColor: measured ? undefined : theme.surface,
  } as const;

  const picture = () => {
    if (!loadImages) return <View style={frame} />;
    if (failed) return alt ? drawParagraph([{ text: alt, ink: { style: {} } }], { style: {} }, look, 0) : null;
    return (
      <Image
        source={uri}
        accessibilityLabel={alt}
        contentFit="contain"
        transition={150}
        onLoad={({ source }) => {
          if (source.width > 0 && source.height > 0) setMeasured(source.width / source.height);
        }}
        onError={fail}
        style={frame}
      />
    );
  };

  const style = { width: '100%', maxWidth: width, alignSelf: 'center', marginVertical: 8 } as const;
  const press = link ? onLinkPress : onImagePress;
  if (!press) return <View style={style}>{picture()}</View>;
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={alt} onPress={() => press(link ?? uri)} style={style}>
      {picture()}
    </Pressable>
  );
});
