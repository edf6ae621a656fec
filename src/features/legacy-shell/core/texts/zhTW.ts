/*
 * Holds the table listed as `zh-TW`, a key that needs quotes there.
 */
import type { ShellTexts } from './en';

export const zhTW: ShellTexts = {};
