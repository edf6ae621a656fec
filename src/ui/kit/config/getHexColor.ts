import { colorValue } from '../../base/palette';
import { COLORS, type ColorTable } from './colors';

/**
 * The value of a colour in the kit's table. Names that only the component layer has are looked up there, and a colour
 * written out stands for itself; a kit name that the table lacks has no value.
 */
export function getHexColor(colors: ColorTable, name: string): string;
export function getHexColor(colors: ColorTable, name: string | undefined): string | undefined;
export function getHexColor(colors: ColorTable, name: string | undefined) {
  if (!name) return undefined;
  return colors[name] ?? (Object.hasOwn(COLORS, name) ? undefined : colorValue(name));
}
