/*
 * Holds the table that `textIn` picks for the code `es`.
 */
import type { ShellTexts } from './en';

export const es: ShellTexts = {};
