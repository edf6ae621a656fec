/*
 * Holds the table that `textIn` picks for the code `vi`.
 */
import type { ShellTexts } from './en';

export const vi: ShellTexts = {};
