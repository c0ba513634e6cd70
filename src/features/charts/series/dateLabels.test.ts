import { getChartDateLabels } from './dateLabels';

test('a point names its day in both calendars and its minute', () => {
  expect(getChartDateLabels(new Date(2023, 2, 21, 9, 5).getTime())).toEqual({
    faDate: '۱ فروردین ۱۴۰۲',
    enDate: '2023 Mar 21',
    faClock: '۰۹ : ۰۵',
    enClock: '09 : 05',
  });
  expect(getChartDateLabels(new Date(2023, 2, 21, 23, 59).getTime())).toMatchObject({
    enDate: '2023 Mar 21',
    enClock: '23 : 59',
  });
});
