/*
 * Heads the amount that is received, in one of two forms picked by the user's
 * `ab_testing_variant`. Both forms carry the same note; the named one adds the coin and an icon
 * that opens an explanation of the quote on show.
 */
import { memo, useState } from 'react';
import { useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { selectCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { EstimatedSwapResultExplanation } from '../explain/EstimatedSwapResultExplanation';
import { useShownQuote } from '../explain/useShownQuote';
import { FieldHead } from './FieldHead';

/** Some users read the coin's name here, and what the estimate is made of: it is compared which form is clearer. */
export const DestinationCoinFieldLabel = memo(({ coin }: { coin: string }) => {
  const isNamed = useSelector(selectCurrentUser)?.ab_testing_variant === 'swapFormVariantA';
  const note = translate('swap_about_fee_included');
  // With nobody signed in the chain above ends in undefined, so a guest gets this plain form too.
  if (!isNamed) return <FieldHead label={translate('to')}>{note}</FieldHead>;
  return (
    <FieldHead label={translate('amount_of_coin', { coinName: displayCurrency(coin) })} help={<Explanation />}>
      {note}
    </FieldHead>
  );
});

function Explanation() {
  const quote = useShownQuote();
  const [isOpen, setOpen] = useState(false);
  // The hooks stand above this return so that their order holds with and without a quote. `isOpen`
  // outlives a missing quote: an explanation that was open comes back with the next one.
  if (!quote) return null;
  return (
    <>
      <Icon
        icon="info"
        size={16}
        color="secondary-light"
        accessibilityLabel={translate('information')}
        testID="explain-estimate"
        onClick={() => setOpen(true)}
      />
      {isOpen && <EstimatedSwapResultExplanation quote={quote} onClose={() => setOpen(false)} />}
    </>
  );
}
