/*
 * Shows the gift for invited friends as a locked entry, while there is an amount and the number of
 * unverified friends isn't known to be zero. The currency decides how the reason is worded and
 * whether a link to the friends can follow.
 */
import { type Amount, toLowerCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { exactText } from './exactText';
import { FrozenEntry } from './FrozenEntry';

interface Props {
  amount?: Amount;
  currency: string;
  /** Friends who have not shown their documents yet. */
  referredCount?: number;
}

const friends = { type: 'root.kovraDownliners' };

/** Coins that are the user's once invited friends have verified who they are. */
export function ReferrerGiveAwayBalance({ amount, currency, referredCount }: Props) {
  // An unknown count isn't zero: undefined lets an amount of 5 through without the line on
  // friends, while 0 hides it.
  if (!(Number(amount) > 0) || referredCount === 0) return null;
  const isOfOwnChain = toLowerCase(currency) === 'kovra';
  return (
    <FrozenEntry
      testID="frozen-give-away"
      amount={exactText(amount, currency)}
      why={translate(isOfOwnChain ? 'kovra_frozen_description' : 'pending_referrer_give_away_amount')}
    >
      {referredCount !== undefined && (
        <VText color="text600">
          {translate('referred_friends_without_document_verification', { count: referredCount })}
        </VText>
      )}
      {isOfOwnChain && isBuilt(friends.type) && (
        <RootLink to={friends} isTarget>
          {translate('frozen_see_details')}
        </RootLink>
      )}
    </FrozenEntry>
  );
}
