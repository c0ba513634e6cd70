/*
 * Turns SVG text into PNG bytes of a given width with resvg, loading the WebAssembly module and
 * the font on first use.
 */
import { readFile } from 'node:fs/promises';

import { initWasm, Resvg } from '@resvg/resvg-wasm';

const load = async () => {
  await initWasm(readFile('node_modules/@resvg/resvg-wasm/index_bg.wasm'));
  return {
    fontBuffers: [await readFile('node_modules/vazirmatn/fonts/ttf/Vazirmatn-Bold.ttf')],
    defaultFontFamily: 'Vazirmatn',
  };
};

let font: ReturnType<typeof load> | undefined;

/** A drawing as the pixels that a real picture host sends. */
export const toPng = async (svg: string, width: number) => {
  // Keeps the promise, not the result, so calls that arrive during loading wait for the same one.
  // The module may be initialised just once.
  font ??= load();
  return new Uint8Array(new Resvg(svg, { font: await font, fitTo: { mode: 'width', value: width } }).render().asPng());
};
