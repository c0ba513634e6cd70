export const refreshToken = async (): Promise<boolean> => false;
