/*
 * Feeds the form for a new room from the store and turns its callbacks into actions. The templates
 * are requested when the view loads, and choosing one marks it in the store. There is no separate
 * state for the choice: it is the `selected` flag on the templates themselves.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { createMiningRoom, miningRoomTemplates } from '../actions';
import type { MiningRoomTemplate, NewMiningRoom } from '../records';
import { CreateRoomView } from './CreateRoomView';
import { miningRoomTemplatesSlice } from './slice';

export function CreateRoomContainer({ handleCloseDialog }: { handleCloseDialog(): void }) {
  const dispatch = useDispatch();
  const { miningRoomTemplatesList: templates, loading, error } = useSelector(miningRoomTemplatesSlice.select);

  // Rewrites the whole list, so the old mark goes as the new one comes: choosing id 2 among 1, 2
  // and 3 gives false, true, false.
  const handleMiningRoomTemplateSelect = (id: MiningRoomTemplate['id']) =>
    dispatch(miningRoomTemplates.setTemplateData(templates.map(one => ({ ...one, selected: one.id === id }))));
  // The dialog closes right after the dispatch, without waiting for the server's answer, so a
  // failure has to be shown somewhere other than in this form.
  const handleCreateMiningRoom = (room: NewMiningRoom) => {
    dispatch(createMiningRoom.request(room));
    handleCloseDialog();
  };
  return (
    <CreateRoomView
      {...{ templates, loading, error, handleMiningRoomTemplateSelect, handleCreateMiningRoom }}
      uploadSizeLimitInMB={2}
      imageExts={useServerEnv('image_exts', [])}
      onLoad={() => void dispatch(miningRoomTemplates.request())}
    />
  );
}
