/*
 * Holds the table listed as `pt-BR`, a key that needs quotes there.
 */
import type { ShellTexts } from './en';

export const ptBR: ShellTexts = {};
