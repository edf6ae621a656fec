/*
 * Holds the table that `textIn` picks for the code `ko`.
 */
import type { ShellTexts } from './en';

export const ko: ShellTexts = {};
