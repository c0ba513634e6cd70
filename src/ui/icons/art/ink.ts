/** The colours of all illustrations. Each stands out on white and on near black. */
export const ink = {
  paper: { light: '#FFFFFF', dark: '#2E403E' },
  deep: '#0F766E',
  teal: '#17A394',
  mint: '#2DD4BF',
  pale: '#A7F0E4',
  gold: '#F7BC45',
  amber: '#DC9426',
  cream: '#FFE9B8',
  coral: '#F27D6E',
};
