import { translate } from '@/i18n';
import type { LozengeVariant } from '@/ui/base/props';
import { Lozenge } from '@/ui/classic/Lozenge';

const variants: Record<string, LozengeVariant> = {
  in_progress: 'primary-light',
  reviewing: 'warning-light',
  changes_requested: 'info-light',
  completed: 'success-light',
  cancelled: 'cancel-light',
};

/** How a mission stands. Its words are those of `missions` and `statuses`. */
export const MissionStatusLozenge = ({ status }: { status: string }) => (
  <Lozenge size="md" testID="mission-status" variant={variants[status] ?? 'secondary-light'}>
    {translate(`status_${status}`)}
  </Lozenge>
);
