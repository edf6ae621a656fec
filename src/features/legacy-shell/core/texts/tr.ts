/*
 * Holds the table that `textIn` picks for the code `tr`.
 */
import type { ShellTexts } from './en';

export const tr: ShellTexts = {};
