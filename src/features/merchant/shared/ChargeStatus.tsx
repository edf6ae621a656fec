import { translate } from '@/i18n';
import type { LozengeVariant } from '@/ui/base/props';
import { Lozenge } from '@/ui/classic/Lozenge';

type Look = [
  variant: LozengeVariant,
  text: 'status_pending' | 'status_processing' | 'status_completed' | 'status_cancelled',
];

const looks: Record<string, Look> = {
  pending: ['warning', 'status_pending'],
  completed: ['success', 'status_completed'],
  cancelled: ['cancel-light', 'status_cancelled'],
};

/** How a charge stands. Between waiting and its end it has several states, which are all the same to a shop. */
export function ChargeStatus({ status }: { status: string }) {
  const [variant, text] = looks[status] ?? ['warning', 'status_processing'];
  return (
    <Lozenge testID="charge-status" variant={variant}>
      {translate(text)}
    </Lozenge>
  );
}
