/** Fetched here: the library would never ask again after a failure. */
const fetchEngine = async () => {
  const reply = await fetch('/canvaskit.wasm');
  if (!reply.ok) throw new Error(`The drawing engine did not come: ${reply.status}`);
  return reply.arrayBuffer();
};

const load = async () => {
  const { LoadSkiaWeb } = await import('@shopify/react-native-skia/lib/module/web/LoadSkiaWeb');
  const engine = { wasmBinary: await fetchEngine(), locateFile: (file: string) => `/${file}` };
  await LoadSkiaWeb(engine);
  // sets up the place where canvases register; the library alone may leave it out when modules run at their first use
  await import('@shopify/react-native-skia/lib/module/specs/NativeSkiaModule');
};

let loading: Promise<void> | undefined;

/** The drawing library looks for its engine while it is evaluated: import it only after this. */
export const loadSkia = async () => {
  loading ??= load();
  try {
    await loading;
  } catch (error) {
    loading = undefined;
    throw error;
  }
};
