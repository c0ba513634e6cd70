import { lazy, Suspense } from 'react';

import type { LottieProps } from './Lottie.types';

// the player and its wasm are loaded when the first animation is shown
const Player = lazy(async () => {
  try {
    const { DotLottieReact, setWasmUrl } = await import('@lottiefiles/dotlottie-react');
    setWasmUrl('/dotlottie-player.wasm');
    return { default: DotLottieReact };
  } catch {
    return { default: () => <></> }; // no page fails for want of an animation
  }
});

export const Lottie = ({ animation, size }: LottieProps) => (
  <Suspense>
    <Player data={{ ...animation }} autoplay loop style={{ width: size, height: size }} />
  </Suspense>
);
