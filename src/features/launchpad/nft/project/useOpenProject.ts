import { useSelector } from 'react-redux';
import { selectProject } from '../store/projectSlice';

/** The project whose page is open. */
export const useOpenProject = () => useSelector(selectProject);
