/*
 * Gives the messages of the open chat, grouped by day for the view. The grouping is computed again
 * only when the name or the slice of chats changes, so other renders get the same result.
 */
import { createSelector } from 'reselect';
import { selectStateParams } from '@/core/location';
import type { PageProps } from '@/core/location/records';
import type { RootState } from '@/core/store';
import { byDay } from '@/features/p2p/chat/conversation/byDay';
import { dayLabel } from '@/features/p2p/chat/conversation/dayLabel';
import { chatMessages } from './slice';

type OwnProps = Partial<PageProps>;

/** What stands in the open chat, below the names of its days. */
export const selectMessagesGroupedByDate = createSelector(
  [
    (state: RootState, props?: OwnProps) => String(selectStateParams(state, props).mlmUsername),
    (state: RootState) => chatMessages.select(state),
  ],
  (username, chats) => byDay(chats[username]?.chatMessages, dayLabel),
);
