import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUserId } from '@/core/accounts';
import { type LoadedList, useLocationStateParams, withLoading } from '@/navigation';
import { loadProject } from '../actions';
import { useOwnNfts } from '../pieces/useOwnNfts';
import { selectProject, selectProjectError, selectProjectLoading } from '../store/projectSlice';
import { ProjectView } from './ProjectView';
import { usePollProject } from './usePollProject';

interface Props extends LoadedList {
  id: string;
}

/**
 * Nothing of the project that was open before is shown at this one's address, and nobody finds an order that somebody else
 * has begun.
 */
const Project = withLoading({ verticalItemSpacing: 'xl', additionalFilterFromMatch: ({ params: { id } }) => ({ id }) })(
  ({ id }: Props) => {
    const userId = useCurrentUserId();
    return useSelector(selectProject).id === id ? <ProjectView key={userId} /> : null;
  },
);

/** The project that the address names. */
export function OpenProject() {
  const dispatch = useDispatch();
  const id = String(useLocationStateParams().id);
  usePollProject(id);
  useOwnNfts();
  return (
    <Project
      id={id}
      loading={useSelector(selectProjectLoading)}
      error={useSelector(selectProjectError)}
      onLoad={() => void dispatch(loadProject())}
    />
  );
}
