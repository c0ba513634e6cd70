import { lazy, Suspense } from 'react';

import type { LottieProps } from './Lottie.types';

// the player and its wasm are loaded when the first animation is shown
const Player = lazy(async () => {
  const { DotLottieReact, setWasmUrl } = await import('@lottiefiles/dotlottie-react');
  setWasmUrl('/dotlottie-player.wasm');
  return { default: DotLottieReact };
});

export const Lottie = ({ animation, size }: LottieProps) => (
  <Suspense>
    <Player data={{ ...animation }} autoplay loop style={{ width: size, height: size }} />
  </Suspense>
);
