/*
 * Holds the table that `textIn` picks for the code `ja`.
 */
import type { ShellTexts } from './en';

export const ja: ShellTexts = {};
