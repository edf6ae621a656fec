/*
 * Holds the table that `textIn` picks for the code `sv`.
 */
import type { ShellTexts } from './en';

export const sv: ShellTexts = {};
