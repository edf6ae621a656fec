import { useSelector } from 'react-redux';
import { accessDevices, dismissedAccessDevices } from './slice';

/** The devices that nobody has dismissed on this phone. */
export function useNewDevices() {
  const { ids, items } = useSelector(accessDevices.select);
  const dismissed = useSelector(dismissedAccessDevices.select).ids;
  return ids.filter(id => !dismissed.includes(String(id))).flatMap(id => items[id] ?? []);
}
