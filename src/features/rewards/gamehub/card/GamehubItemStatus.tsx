/*
 * Shows how a game stands as a coloured label. The status is also the key of its translation, so
 * changing a value in STATUS changes which word is looked up.
 */
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { STATUS, type statusOf } from './statusOf';

const VARIANTS = {
  [STATUS.ONGOING]: 'primary-light',
  [STATUS.UPCOMING]: 'warning-light',
  [STATUS.ENDED]: 'gray-light',
} as const;

export const GamehubItemStatus = ({ status }: { status: ReturnType<typeof statusOf> }) => (
  <Lozenge size="md" special variant={VARIANTS[status]}>
    {translate(status)}
  </Lozenge>
);
