/*
 * Keeps the templates for a new room, with the mark of the chosen one, and the waiting and errors
 * of both loading them and creating a room. Loading starts from an empty list, whereas creating
 * leaves the list in place and changes only the two other fields.
 */
import { defineSlice, type RootState } from '@/core/store';
import { createMiningRoom, miningRoomTemplates, type TemplateChoice } from '../actions';

interface TemplatesState {
  loading: boolean;
  error: string | null;
  miningRoomTemplatesList: TemplateChoice[];
}

const nothing: TemplatesState = { loading: false, error: null, miningRoomTemplatesList: [] };

export const miningRoomTemplatesSlice = defineSlice({
  key: 'miningRoomTemplates',
  initial: nothing,
  on: on => {
    // Drops the old list together with its selection, so a reload returns to the default choice.
    on(miningRoomTemplates.request, () => ({ ...nothing, loading: true }));
    on(miningRoomTemplates.requestSuccess, (_, templates) => ({ ...nothing, miningRoomTemplatesList: templates }));
    on(miningRoomTemplates.requestError, (_, { error }) => ({ ...nothing, error }));
    on(miningRoomTemplates.setTemplateData, (state, templates) => ({ ...state, miningRoomTemplatesList: templates }));
    // The dialog has closed by then. The next one loads the templates, and ends the waiting.
    on(createMiningRoom.request, state => ({ ...state, loading: true, error: null }));
    // Ends the waiting by hand, since a refused creation brings no new list that would do it.
    on(createMiningRoom.requestError, (state, { error }) => ({ ...state, loading: false, error }));
  },
  resetAtLogout: true,
});

export const selectMiningRoomTemplatesList = (state: RootState) =>
  miningRoomTemplatesSlice.select(state).miningRoomTemplatesList;
export const selectIsLoadingTemplate = (state: RootState) => miningRoomTemplatesSlice.select(state).loading;
