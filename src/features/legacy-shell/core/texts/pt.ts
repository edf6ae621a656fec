/*
 * Holds the table for plain `pt`; `pt-BR` has its own.
 */
import type { ShellTexts } from './en';

export const pt: ShellTexts = {};
