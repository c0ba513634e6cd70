export const openFormFile = async (uri: string) => (await fetch(uri)).blob();
