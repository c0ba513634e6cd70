import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { Lottie } from '@/platform/Lottie';

type Props = { icon_url?: string; size?: number };

const isAnimation = (body: unknown): body is object =>
  typeof body === 'object' && body !== null && 'layers' in body && Array.isArray(body.layers);

/** A small vector animation from the server's address, or nothing while there is none. */
export const LottieImage = ({ icon_url, size = 20 }: Props) => {
  const [animation, setAnimation] = useState<object>();

  const load = useEffectEvent(async (signal: AbortSignal) => {
    if (!icon_url) return;
    const body: unknown = await (await fetch(icon_url, { signal })).json();
    if (!signal.aborted && isAnimation(body)) setAnimation(body);
  });
  useEffect(() => {
    const request = new AbortController();
    load(request.signal).catch(() => {}); // decoration: without it the place stays empty
    return () => request.abort();
  }, []);

  if (!animation) return null;
  return (
    <View style={{ alignItems: 'center', justifyContent: 'center' }}>
      <Lottie animation={animation} size={size} />
    </View>
  );
};
