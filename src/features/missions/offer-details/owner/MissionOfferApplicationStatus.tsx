/*
 * Shows a status as a coloured label; one without a colour here gets a neutral variant, but still
 * needs its own translated word.
 */
import { translate } from '@/i18n';
import type { LozengeVariant } from '@/ui/base/props';
import { Lozenge } from '@/ui/classic/Lozenge';

const variants: Record<string, LozengeVariant> = {
  reviewing: 'primary-light',
  approved: 'success-light',
  rejected: 'danger-light',
};

export const MissionOfferApplicationStatus = ({ status }: { status: string }) => (
  <Lozenge size="md" variant={variants[status] ?? 'secondary-light'}>
    {translate(`status_${status}`)}
  </Lozenge>
);
