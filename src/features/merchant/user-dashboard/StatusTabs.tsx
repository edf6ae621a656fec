/*
 * Draws the status tabs that both lists share. A press puts the status into the address and keeps
 * the category; the list follows from there.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Tabs } from '@/ui/classic/Tabs';
import type { Category } from './records';

const statuses = ['pending', 'cancelled', 'completed'] as const;
const names = { pending: 'pending', cancelled: 'status_cancelled', completed: 'status_completed' } as const;

interface Props {
  category: Category;
  status: string;
}

export function StatusTabs({ category, status: wanted }: Props) {
  const stateGo = useStateGo();
  const items = statuses.map(status => ({
    value: status,
    text: translate(names[status]),
    testID: status,
    onClick: () => stateGo({ type: 'root.paymentGatewayUserDashboard', payload: { category, status } }),
  }));
  // A status that is not among the three, say 'confirmed', marks the 'pending' tab.
  return <Tabs items={items} value={statuses.find(status => status === wanted) ?? 'pending'} />;
}
