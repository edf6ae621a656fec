import { defineSlice, type RootState } from '@/core/store';
import { addFlashMessage, clearAnswers, clearFlashMessages, deleteFlashMessage } from './actions';
import type { FlashMessage } from './records';

let count = 0;
/** Whoever gives a message an id looks after it; these have nobody. */
const OWN_ID = /^flash-\d+$/;
const newId = () => {
  count += 1;
  return `flash-${count}`;
};

export const flashMessagesSlice = defineSlice({
  key: 'flashMessages',
  initial: { messages: [] as FlashMessage[] },
  on: on => {
    on(addFlashMessage, ({ messages }, { id = newId(), ...message }) => ({
      messages: [...messages, { id, ...message }],
    }));
    on(deleteFlashMessage, ({ messages }, id) => ({ messages: messages.filter(message => message.id !== id) }));
    on(clearAnswers, ({ messages }) => ({ messages: messages.filter(({ id }) => !OWN_ID.test(id)) }));
    on(clearFlashMessages, () => ({ messages: [] }));
  },
  resetAtLogout: true,
});

export const selectFlashMessages = (state: RootState) => flashMessagesSlice.select(state).messages;
/** Without those whose reason is over. */
export const selectValidMessages = (state: RootState) =>
  selectFlashMessages(state).filter(({ holds }) => holds?.(state) ?? true);
/** Those that go by themselves when the reader has moved on. */
export const selectPassingMessages = (state: RootState) =>
  selectFlashMessages(state).filter(({ id }) => OWN_ID.test(id));
