import { darkenColor, lightenColor } from './shade';

test.each([
  [darkenColor('#9B59B6'), '#4d2c5b'],
  [lightenColor('#9B59B6'), '#e885ff'],
  [lightenColor('#000000'), '#000000'],
  [darkenColor('#ffffff'), '#7f7f7f'],
  [darkenColor('#9B59B6', 100), '#000000'],
  [darkenColor('#9B59B6', 0), '#9b59b6'],
  // Colours of three digits are not supported, but give a colour.
  [darkenColor('#fff'), '#7f07ff'],
])('%s', (shaded, expected) => expect(shaded).toBe(expected));
