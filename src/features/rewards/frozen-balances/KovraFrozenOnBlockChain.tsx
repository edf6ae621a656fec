import type { Amount } from '@/core/amounts';
import { translate } from '@/i18n';
import { exactText } from './exactText';
import { FrozenEntry } from './FrozenEntry';

/** Coins of the exchange's own chain that are locked there. */
export const KovraFrozenOnBlockChain = ({ amount }: { amount?: Amount }) =>
  Number(amount) > 0 ? (
    <FrozenEntry
      testID="frozen-on-chain"
      amount={exactText(amount, 'kovra')}
      why={translate('amount_kovra_locked_on_blockchain')}
    />
  ) : null;
