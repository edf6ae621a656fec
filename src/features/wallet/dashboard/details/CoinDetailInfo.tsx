/*
 * Shows the total, available and frozen amounts of one wallet on a card. The three amounts come
 * from the caller and are not added up or checked against each other here. Each is written through
 * the same helper, which knows whether balances are to be hidden. The total may also carry an
 * estimate in the user's money, and the frozen amount can be a link to what holds it.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useWorth } from '@/core/accounts';
import { renderHideBalance, useIsBalanceHidden } from '@/core/accounts/hiding';
import { type Amount, displayCurrency, formatFiatAmount, toLowerCase } from '@/core/amounts';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Card } from '@/ui/kit/Card';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { inOneLine } from '../wallets';
import type { Wallet } from './actions';

interface Props extends Wallet {
  total: Amount;
  available: Amount;
  frozen: Amount;
}

/** What is in the wallet, and how much of it can be used now. */
export const CoinDetailInfo = ({ currency, currencyType, total, available, frozen }: Props) => (
  <Card testID={`${currencyType}-details-infos`} size="lg" style={styles.card}>
    <TotalBalanceRow currency={currency} amount={total} />
    <View style={styles.cells}>
      <AvailableBalanceCell currency={currency} amount={available} />
      <FrozenBalanceCell currency={currency} amount={frozen} />
    </View>
  </Card>
);

interface Part {
  currency: string;
  amount: Amount;
}

/** The smallest amounts of USDT are seen too: one goes on from them to others. */
const precise = (currency: string) => ({ recalculatePrecicionIfZero: currency === 'usdt' });

/**
 * Writes the total with its coin code and, where it adds something, what it is worth.
 */
function TotalBalanceRow({ currency, amount }: Part) {
  const { money, worth } = useWorth(amount, currency);
  const isHidden = useIsBalanceHidden();
  // The estimate is left out when there is no worth to show, when the wallet is already in that
  // money, and when balances are hidden, since it would give the amount away. `money` is lowered
  // first because the wallet's code is in lower case: `VND` would otherwise differ from `vnd`, and
  // the same sum would stand there twice.
  const hasEstimate = worth > 0 && currency !== toLowerCase(money) && !isHidden;
  return (
    <View testID="coin-detail-info-total">
      <VText color="text500">{translate('total')}</VText>
      <VText type="d4">
        {renderHideBalance(amount, currency, precise(currency))} {displayCurrency(currency)}
        {hasEstimate && (
          <VText type="l2" color="text500" testID="estimated-fiat-balance">
            {` ${inOneLine(`≈ ${formatFiatAmount(worth, money, { unitFormat: 'unit' })}`)}`}
          </VText>
        )}
      </VText>
    </View>
  );
}

/**
 * Takes the same extra precision for `usdt` as the total, so a tiny balance doesn't show in one
 * and vanish in the other.
 */
const AvailableBalanceCell = ({ currency, amount }: Part) => (
  <View testID="coin-detail-info-available" style={styles.cell}>
    <VText color="text500">{translate('available')}</VText>
    <VText type="l2" bold>
      {renderHideBalance(amount, currency, precise(currency))}
    </VText>
  </View>
);

/** What waits, in a trade for example; a press tells for what. */
function FrozenBalanceCell({ currency, amount }: Part) {
  // The page is named once, for both the link and the check whether it is built.
  const page = { type: 'root.dashboard.frozenBalances', payload: { coinCurrency: currency } };
  // The link is made even when it goes unused, because a hook has to run on every render.
  const link = usePageLink(page);
  // Built apart from its frame, so it looks the same with and without the link.
  const pill = (
    <View testID="frozen-balance" style={styles.pill}>
      <Icon name="lock" size={16} color="text600" />
      <VText type="l2">{renderHideBalance(amount, currency)}</VText>
    </View>
  );
  // Without a built page the pill stands there unpressable, rather than leading nowhere.
  return (
    <View testID="coin-detail-info-frozen" style={styles.cell}>
      <VText color="text500">{translate('frozen')}</VText>
      {isBuilt(page.type) ? <Pressable {...link}>{pill}</Pressable> : pill}
    </View>
  );
}

/**
 * A cell starts from a width of 140 and grows to fill the row. Where two of them and the gap of 16
 * don't fit, which takes 296, the second wraps below the first.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  cell: { flexGrow: 1, flexBasis: 140, alignItems: 'flex-start', gap: 4 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 14,
    backgroundColor: COLORS.gray100,
  },
});
