import { useSelector } from 'react-redux';
import { selectProject } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';

/** What the open project is, and its name. One that this app doesn't know goes by its coin. */
export function useProjectTitle() {
  const t = useArtuvoTranslate();
  const { type, name, nft_name } = useSelector(selectProject);
  return name ? `${t(type)} ${t(name)}` : (nft_name ?? '').toUpperCase();
}
