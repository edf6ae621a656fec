import { useDispatch, useSelector } from 'react-redux';
import { type Command, commandApplication } from '../actions';
import { missionOfferApplications } from '../applicationsSlice';

/** What the owner can do about an applicant. Only one thing is done at a time. */
export function useApplicationCommand(id: number, command: Command) {
  const dispatch = useDispatch();
  const { running, reminded } = useSelector(missionOfferApplications.select);
  const loading = running?.id === id && running.command === command;
  return {
    run: () => void dispatch(commandApplication({ id, command })),
    button: { loading, disabled: running !== null },
    isReminded: reminded.includes(id),
  };
}
