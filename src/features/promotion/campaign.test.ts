/*
 * Checks how campaign replies are read and how the phone's zone is named when Intl cannot tell it.
 */
import { readCampaign, readChannels } from './models';
import { getDeviceTimeZone } from './timeZone';

it.each([
  ['15,118,110', 'rgb(15,118,110)'],
  ['15, 118, 300', undefined],
  ['red', undefined],
  ['', undefined],
  [null, undefined],
])('reads the colour %j as %s', (value, color) => {
  expect(readChannels(value)).toBe(color);
});

it.each([
  [{ status: 'success', data: null }, undefined],
  [{ description: 'Half the fee', button_color: 7 }, 'Half the fee'],
])('reads the campaign in %j', (reply, description) => {
  expect(readCampaign(reply)?.description).toBe(description);
});

// The offset counts minutes behind UTC, so -60 is one hour ahead and gives Etc/GMT-1. -210 is
// three and a half hours, which no whole-hour name fits, hence UTC.
it.each([
  [-210, 'UTC'],
  [-60, 'Etc/GMT-1'],
  [300, 'Etc/GMT+5'],
  [0, 'UTC'],
])('names the zone of a phone that only knows it is %d minutes behind', (offset, name) => {
  // The throw sends getDeviceTimeZone to its fallback, which works from the offset.
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation(() => {
    throw new Error('No names');
  });
  const now = new Date();
  jest.spyOn(now, 'getTimezoneOffset').mockReturnValue(offset);
  expect(getDeviceTimeZone(now)).toBe(name);
  jest.restoreAllMocks();
});
