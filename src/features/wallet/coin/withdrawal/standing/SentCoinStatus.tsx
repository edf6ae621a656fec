import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { type SentCoin, standingOf } from './standingOf';

/** How a withdrawal or a gift stands, as a label. */
export function SentCoinStatus({ sent }: { sent: SentCoin }) {
  const { text, variant } = standingOf(sent);
  return (
    <Lozenge size="md2" variant={variant}>
      {translate(text)}
    </Lozenge>
  );
}
