/*
 * Draws what one wallet holds: the total with its estimate in the country's money, then cells for
 * what is available, frozen and owed, and below them whatever the caller adds. The row with the
 * total is built once and placed by platform, in the dark band on phones and inside the card on
 * the web. Wallet amounts go through `renderHideBalance`; the estimate does not and is left out
 * while balances are hidden.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type TextStyle, View } from 'react-native';
import { useWorth } from '@/core/accounts';
import { renderHideBalance, useIsBalanceHidden } from '@/core/accounts/hiding';
import { type Amount, displayCurrency, formatFiatAmount, toLowerCase } from '@/core/amounts';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { Card } from '@/ui/kit/Card';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { HideBalancesSwitch } from '@/ui/shared/HideBalancesSwitch';
import type { CurrencyType } from '../records';
import { figureType } from './figureType';
import { inOneLine } from './inOneLine';

interface Props {
  currency: string;
  /**
   * Used for the test ID alone; it does not change what is drawn.
   */
  currencyType: CurrencyType;
  /**
   * Shown as given. It is not added up from `available` and `frozen`, so the caller has to keep
   * the three in agreement.
   */
  total: Amount;
  available: Amount;
  frozen: Amount;
  /** What is owed, in USDT. */
  liability?: Amount;
  /** What can be done with it. */
  children?: ReactNode;
}

/** What is in one wallet, and how much of it can be used now. On phones the total goes on where the dark header ends. */
export function WalletBalance({ currency, currencyType, total, available, frozen, liability, children }: Props) {
  // Exactly one of the two places below draws this, because their conditions are opposite.
  const sum = <TotalBalanceRow currency={currency} amount={total} />;
  return (
    <View testID={`${currencyType}-details-infos`}>
      {isNativeApp && <View style={styles.band}>{sum}</View>}
      <Card size={isNativeApp ? 'md' : 'lg'} style={styles.card}>
        {!isNativeApp && sum}
        <View style={styles.cells}>
          <AvailableBalanceCell currency={currency} amount={available} />
          <FrozenBalanceCell currency={currency} amount={frozen} />
          <LiabilityCell amount={liability} />
        </View>
        {children}
      </Card>
    </View>
  );
}

interface Part {
  currency: string;
  amount: Amount;
}

/** The smallest amounts of USDT are seen too: one goes on from them to others. */
const precise = (currency: string) => ({ recalculatePrecicionIfZero: currency === 'usdt' });
/**
 * These two colours have to fit the ground under the total: light on the phone's violet band, dark
 * on the web's card. They are chosen once, when the module loads, as the platform does not change
 * while the app runs. Moving the row elsewhere means changing them too.
 */
const words = isNativeApp ? 'white' : 'text900';
const soft = isNativeApp ? 'lightPurple700' : 'text600';

function TotalBalanceRow({ currency, amount }: Part) {
  const { money, worth } = useWorth(amount, currency);
  const isHidden = useIsBalanceHidden();
  // Three cases show no estimate. Without a positive worth there is nothing to show, and NaN fails
  // the comparison as well. A vnd wallet valued in VND would repeat its own figure. While balances
  // are hidden, the estimate would give the amount away, since `formatFiatAmount` is not told to
  // hide it.
  const hasEstimate = worth > 0 && currency !== toLowerCase(money) && !isHidden;
  // Put together before drawing, because `figureType` picks the text style from the whole string,
  // code included.
  const text = `${renderHideBalance(amount, currency, precise(currency))} ${displayCurrency(currency)}`;
  return (
    <View testID="coin-detail-info-total">
      <View style={styles.label}>
        <VText color={soft}>{translate('total')}</VText>
        <HideBalancesSwitch color={soft} />
      </View>
      <View style={styles.total}>
        <VText type={figureType(text)} color={words} style={figures}>
          {text}
        </VText>
        {hasEstimate && (
          <VText type="l2" color={soft} testID="estimated-fiat-balance">
            {inOneLine(`≈ ${formatFiatAmount(worth, money, { unitFormat: 'unit' })}`)}
          </VText>
        )}
      </View>
    </View>
  );
}

/**
 * Carries no currency code: the total above already names it. `precise` is used in both, so that
 * small USDT amounts look alike in the two places.
 */
const AvailableBalanceCell = ({ currency, amount }: Part) => (
  <View testID="coin-detail-info-available" style={styles.cell}>
    <VText type="l4" color="text600">
      {translate('available')}
    </VText>
    <VText type="l2" bold style={figures}>
      {renderHideBalance(amount, currency, precise(currency))}
    </VText>
  </View>
);

/** What waits, in a trade for example; a press tells for what. */
function FrozenBalanceCell({ currency, amount }: Part) {
  // The currency goes along as payload, and the `type` is used again below to ask whether the page
  // is built.
  const page = { type: 'root.dashboard.frozenBalances', payload: { coinCurrency: currency } };
  // A hook has to run on each render, so the link is prepared even where the page is not built and
  // the pill is drawn without it.
  const link = usePageLink(page);
  // Drawn alone or inside the `Pressable`, with the same look. Insignificant zeros are to be
  // stripped just for an amount of nothing; `Number` makes "0.00" count as 0 too.
  const pill = (
    <View testID="frozen-balance" style={styles.pill}>
      <Icon name="lock" size={14} color="text600" />
      <VText color="text600" bold style={figures}>
        {renderHideBalance(amount, currency, { stripInsignificantZeros: Number(amount) === 0 })}
      </VText>
    </View>
  );
  return (
    <View testID="coin-detail-info-frozen" style={styles.cell}>
      <VText type="l4" color="text600">
        {translate('frozen')}
      </VText>
      {isBuilt(page.type) ? <Pressable {...link}>{pill}</Pressable> : pill}
    </View>
  );
}

function LiabilityCell({ amount = 0 }: { amount?: Amount }) {
  const text = renderHideBalance(amount, 'usdt', { unitFormat: 'unit' });
  // A wallet without a liability gets the default 0, and 0 > 0 is false, so no cell is drawn. The
  // negated form also catches NaN, which a test for `<= 0` would let through.
  if (!(Number(amount) > 0)) return null;
  return (
    <View style={styles.cell}>
      <VText type="l4" color="text600">
        {translate('wallet_liability')}
      </VText>
      <VText type="l2" bold style={figures}>
        {inOneLine(text)}
      </VText>
    </View>
  );
}

/**
 * Digits of equal width keep the figures from shifting sideways when an amount changes.
 */
const figures: TextStyle = { fontVariant: ['tabular-nums'] };
/**
 * Three cells fit side by side from a width of 392 on, 3 × 120 and two gaps of 16; on less they
 * wrap. The band's margin of -16 cancels a page padding of the same size, and its own padding of
 * 16 brings the text back in line with the rest.
 */
const styles = StyleSheet.create({
  // From edge to edge of the phone.
  band: { marginHorizontal: -16, padding: 16, paddingTop: 8, marginBottom: 12, backgroundColor: COLORS.violet1000 },
  card: { gap: 16 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  total: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 12 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  cell: { flexGrow: 1, minWidth: 120, alignItems: 'flex-start', gap: 2 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 24,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: COLORS.gray100,
  },
});
