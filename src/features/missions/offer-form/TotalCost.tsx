import { type Amount, formatCoinAmount, multiply } from '@/core/amounts';
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';

/** What the mission can cost its owner, as soon as that can be told. */
export const TotalCost = ({ price, people }: { price: Amount; people: number }) =>
  Number(price) > 0 && people > 0 ? (
    <Facts>
      <Fact testID="mission-offer-total" label={translate('mission_offer_total')}>
        {formatCoinAmount(multiply(price, people), 'usdt', { unitFormat: 'unit' })}
      </Fact>
    </Facts>
  ) : null;
