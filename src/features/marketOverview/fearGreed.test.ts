import { getFearGreedColor, getFearGreedLabel } from './fearGreed';

test.each([
  [20.9, '#F87171', 'Extreme Fear'],
  [21, '#FB923C', 'Fear'],
  [50, '#FACC15', 'Neutral'],
  [100, '#4ADE80', 'Extreme Greed'],
  [150, '#4ADE80', ''],
])('a mood of %d is %s, "%s"', (value, color, label) => {
  expect(getFearGreedColor(value, 'dark')).toBe(color);
  expect(getFearGreedLabel(value, 'en')).toBe(label);
});
