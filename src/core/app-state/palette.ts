/**
 * Colours of the phone's shell that stand beside the kit's. Where the kit has the same one, pages take it from there.
 */
export const ColorPalette = {
  primaryColor: '#9b59b6',
  primaryDarkColor: '#27133A',
  BLACK: '#000000',
  WHITE: '#ffffff',
  GRAY: '#49474A',
  ORANGE: '#E65100',
  tabbarColor: '#F8F8F8',
  tabbarLineColor: '#EBECF0',
  titleTextColor: '#5B595C',
} as const;
