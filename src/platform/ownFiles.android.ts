export const ownFiles = 'file:///android_asset/';
