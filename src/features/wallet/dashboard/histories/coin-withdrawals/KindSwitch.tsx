/*
 * Draws a chip for withdrawals and one for gifts, marks the kind it was given and reports a press
 * through onChange; it keeps no choice itself.
 */
import { translate } from '@/i18n';
import { Chips } from '@/ui/kit';
import type { WithdrawalKind } from './records';

interface Props {
  kind: WithdrawalKind;
  onChange(kind: WithdrawalKind): void;
}

const kinds: WithdrawalKind[] = ['coin_withdrawal', 'coin_gift'];

/** Between withdrawals and gifts. */
export const KindSwitch = ({ kind, onChange }: Props) => (
  <Chips items={kinds.map(value => ({ value, label: translate(value) }))} value={kind} onChange={onChange} />
);
