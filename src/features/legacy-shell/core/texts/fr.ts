/*
 * Holds the table that `textIn` picks for the code `fr`.
 */
import type { ShellTexts } from './en';

export const fr: ShellTexts = {};
