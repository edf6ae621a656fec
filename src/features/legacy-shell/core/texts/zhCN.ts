/*
 * Holds the table listed as `zh-CN`, a key that needs quotes there.
 */
import type { ShellTexts } from './en';

export const zhCN: ShellTexts = {};
