import { useEffect, useState } from 'react';
import { type Amount, displayCurrency } from '@/core/amounts';
import { reportError } from '@/core/analytics';
import { getCurrentCountryCode } from '@/core/env';
import { get } from '@/core/http';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { OffersAnswer } from '../../offers/records';

interface Props {
  coin: string;
  /** What nobody sells. */
  amount: Amount;
  onChoose(more: number): void;
}

/**
 * Most sellers have a least amount, and what is missing can be less than that. More is bought here, too: a trade from the
 * open market would bring its coin to the wallet, and neither pay the shop nor start the investment in time.
 */
export function BuyMore({ coin, amount, onChoose }: Props) {
  const reader = useCurrentUser()?.id;
  const [leasts, setLeasts] = useState<number[]>([]);
  useEffect(() => {
    const sold = { scope: 'public', offer_type: 'sell', coin_currency: coin, country_code: getCurrentCountryCode() };
    get<OffersAnswer>('/api/v1/offers', sold).then(
      ({ offers }) => setLeasts(offers.filter(one => one.user_id !== reader).map(one => Number(one.min_amount))),
      reportError,
    );
  }, [coin, reader]);
  const more = Math.min(...leasts.filter(least => least > Number(amount)));
  if (!Number.isFinite(more)) return null;
  return (
    <>
      <VText color="text600">{translate('buy_more_than_missing')}</VText>
      <Button
        testID="buy-more"
        type="light"
        title={translate('offer_buy_coin', { coin: displayCurrency(coin) })}
        onPress={() => onChoose(more)}
      />
    </>
  );
}
