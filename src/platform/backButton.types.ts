export type OnBackButton = (listener: () => boolean) => () => void;
