import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Lottie } from '@/platform/Lottie';
import type { Animation } from '@/platform/Lottie.types';

type Props = {
  /** Read once, when the picture is first drawn. */
  icon_url?: string;
  size?: number;
};

const isAnimation = (body: unknown): body is Animation =>
  typeof body === 'object' && body !== null && 'layers' in body && Array.isArray(body.layers);

const loadAnimation = async (address: string, signal: AbortSignal) => {
  const reply = await fetch(address, { signal });
  const body: unknown = await reply.json();
  return isAnimation(body) ? body : undefined;
};

/** A small vector animation from the server's address, or nothing while there is none. */
export const LottieImage = ({ icon_url, size = 20 }: Props) => {
  const [address] = useState(icon_url);
  const [animation, setAnimation] = useState<Animation>();

  useEffect(() => {
    if (!address) return undefined;
    const request = new AbortController();
    // it only decorates: when it can't be had, its place stays empty
    loadAnimation(address, request.signal).then(setAnimation, () => {});
    return () => request.abort();
  }, [address]);

  if (!animation) return null;
  return (
    <View style={{ alignItems: 'center', justifyContent: 'center' }}>
      <Lottie animation={animation} size={size} />
    </View>
  );
};
