/** A file as forms take it: the phone reads it when the form is sent. */
export const openFormFile = async (uri: string, type: string): Promise<Blob> =>
  ({ uri, type, name: type === 'image/jpeg' ? 'image.jpg' : type.replace('/', '.') }) as unknown as Blob;
