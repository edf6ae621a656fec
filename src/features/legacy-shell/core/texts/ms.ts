/*
 * Holds the table that `textIn` picks for the code `ms`.
 */
import type { ShellTexts } from './en';

export const ms: ShellTexts = {};
