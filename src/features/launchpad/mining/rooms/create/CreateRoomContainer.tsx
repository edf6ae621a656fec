/*
 * Connects the form for a new room to the store. Templates and errors flow down from the slice,
 * while choices and the finished room go back up as actions.
 */
import { useDispatch, useSelector } from 'react-redux';
import { createMiningRoom, miningRoomTemplates } from '../actions';
import type { MiningRoomTemplate, NewMiningRoom } from '../records';
import { CreateRoomView } from './CreateRoomView';
import { miningRoomTemplatesSlice, selectIsLoadingTemplate, selectMiningRoomTemplatesList } from './slice';

export function CreateRoomContainer({ handleCloseDialog }: { handleCloseDialog(): void }) {
  const dispatch = useDispatch();
  const templates = useSelector(selectMiningRoomTemplatesList);
  const { error } = useSelector(miningRoomTemplatesSlice.select);

  // Rebuilds the list so that at most the one with this id is selected; picking 2 among 1, 2 and 3
  // gives false, true, false.
  const handleMiningRoomTemplateSelect = (id: MiningRoomTemplate['id']) =>
    dispatch(miningRoomTemplates.setTemplateData(templates.map(one => ({ ...one, selected: one.id === id }))));
  // Closes at once, without waiting for the server's answer.
  const handleCreateMiningRoom = (room: NewMiningRoom) => {
    dispatch(createMiningRoom.request(room));
    handleCloseDialog();
  };
  return (
    <CreateRoomView
      {...{ templates, error, handleMiningRoomTemplateSelect, handleCreateMiningRoom }}
      loading={useSelector(selectIsLoadingTemplate)}
      uploadSizeLimitInMB={2}
      onLoad={() => void dispatch(miningRoomTemplates.request())}
    />
  );
}
