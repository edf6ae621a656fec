/*
 * Holds the table that `textIn` picks for the code `it`.
 */
import type { ShellTexts } from './en';

export const it: ShellTexts = {};
