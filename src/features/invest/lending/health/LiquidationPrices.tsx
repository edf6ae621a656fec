/*
 * Lists the prices at which collateral would be sold, a row for each coin with today's price
 * beneath. LoanRisk shows this list where several coins are involved, and uses priceText itself
 * where one price decides.
 */
import { displayCurrency, formatCoinRate } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { LiquidationPrice } from '../maths';

/**
 * The rate goes in as a plain decimal string, quoted in USDT for one unit of the coin.
 */
export const priceText = (coin: string, rate: LiquidationPrice['price']) =>
  formatCoinRate({ sourceCoin: coin, destinationCoin: 'usdt', rate: rate.toFixed() });

/** At which price of which coin the collateral is sold, and what that coin costs now. */
export const LiquidationPrices = ({ prices }: { prices: LiquidationPrice[] }) => (
  <Facts>
    {prices.map(({ coin, move, price, now }) => (
      <Fact
        key={coin}
        testID={`liquidation-price-${coin}`}
        label={translate(`lending_risk_price_${move}`, { coin: displayCurrency(coin) })}
      >
        <VText bold align="right">
          {priceText(coin, price)}
        </VText>
        <VText type="l4" color="text600" align="right">
          {translate('lending_risk_price_now', { price: priceText(coin, now) })}
        </VText>
      </Fact>
    ))}
  </Facts>
);
