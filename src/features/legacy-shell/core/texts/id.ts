/*
 * Holds the table that `textIn` picks for the code `id`.
 */
import type { ShellTexts } from './en';

export const id: ShellTexts = {};
