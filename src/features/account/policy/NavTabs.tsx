/*
 * Draws the switch between the policy documents, as tabs on a large screen and as a dropdown on a
 * smaller one. Both get the same items.
 */
import { useDispatch } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { SelectDropdownText } from '@/ui/classic/SelectDropdownText';
import { Tabs } from '@/ui/classic/Tabs';
import { useLgScreen } from '@/ui/kit/config/screens';
import { getTabItems, type PolicyPage } from './pages';

/** The way from one document to another; a login that waits for an agreement comes along. */
export function NavTabs({ page, loginToken }: { page: PolicyPage; loginToken?: string }) {
  const dispatch = useDispatch();
  const items = getTabItems(useServerEnv('current_country')).map(item => ({
    value: item.page as PolicyPage,
    label: translate(item.title),
    // The token travels in the payload; without it the next document would open with no button to
    // agree, and the waiting login could not go on from there.
    onClick() {
      sendEventLog(item.event);
      dispatch(stateGo({ type: 'root.policy', payload: { page: item.page, login_token: loginToken } }));
    },
  }));
  // 'aml' opened outside 'ng' has no item of its own, so the first one, 'terms', is marked.
  const value = (items.find(item => item.value === page) ?? items[0])?.value;
  if (useLgScreen()) return <Tabs items={items} value={value} />;
  return <SelectDropdownText size="md" items={items} value={value} toggleProps={{ bold: true }} />;
}
