/*
 * Names the three steps of loading the articles: asked for, arrived, failed. The routine and the
 * slice meet through them.
 */
import { action } from '@/core/store/action';
import type { PressRecord } from './records';

const type = (name: string) => `vantorix/Press/${name}`;

export const loadPress = action(type('LOAD_PRESS'));
export const loadPressSuccess = action<{ presses: PressRecord[] }>(type('LOAD_PRESS_SUCCESS'));
export const loadPressError = action<{ error: { message: string } }>(type('LOAD_PRESS_ERROR'));
