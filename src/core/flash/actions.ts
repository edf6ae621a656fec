import { action } from '@/core/store/action';
import type { FlashMessage } from './records';

const type = (name: string) => `vantorix/Shared/Flash/${name}`;

export const addFlashMessage = action<Omit<FlashMessage, 'id'> & { id?: string }>(type('ADD_FLASH_MESSAGE'));
export const deleteFlashMessage = action<string>(type('DELETE_FLASH_MESSAGE'));
/** Somebody tries again: what was said about the last try is over. */
export const clearAnswers = action(type('CLEAR_ANSWERS'));
export const clearFlashMessages = action(type('CLEAR_FLASH_MESSAGES'));
