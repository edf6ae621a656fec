import { action } from '@/core/store/action';
import type { RemovalAction } from './records';

const type = (name: string) => `vantorix/account/settings/recovery/${name}`;

/** Asks what has to be written by hand on the sheet in the picture. */
export const loadInstruction = action(type('LOAD_INSTRUCTION'));
export const loadInstructionSuccess = action<string>(type('LOAD_INSTRUCTION_SUCCESS'));
export const loadInstructionError = action(type('LOAD_INSTRUCTION_ERROR'));

export const requestRemoval = action<{ action: RemovalAction; selfie_url: string }>(type('REQUEST_REMOVAL'));
/** Its request has ended, well or not. */
export const requestRemovalFinish = action(type('REQUEST_REMOVAL_FINISH'));
