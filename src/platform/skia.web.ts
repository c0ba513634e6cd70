/** The drawing library looks for its engine while it is evaluated: import it only after this. */
export const loadSkia = async () => {
  const { LoadSkiaWeb } = await import('@shopify/react-native-skia/lib/module/web/LoadSkiaWeb');
  await LoadSkiaWeb({ locateFile: (file: string) => `/${file}` });
  // sets up the place where canvases register; the library alone may leave it out when modules run at their first use
  await import('@shopify/react-native-skia/lib/module/specs/NativeSkiaModule');
};
