/*
 * Holds the table that `textIn` picks for the code `ru`.
 */
import type { ShellTexts } from './en';

export const ru: ShellTexts = {};
