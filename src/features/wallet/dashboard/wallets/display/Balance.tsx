/*
 * Draws the total of somebody's money, or a placeholder in its place. `state` decides which:
 * "known" shows the figures with the last day and the debts, "loading" shows bars, and the other
 * two show dashes, to which "unpriced" adds the reason and a way to reload. The component changes
 * nothing itself; presses on the coin and on reload go back to the caller through the props.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { DisplayBalanceView, useIsBalanceHidden } from '@/core/accounts/hiding';
import { type Amount, formatCoinAmount, formatFiatAmount, toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Pulse } from '@/ui/base/Pulse';
import { Icon } from '@/ui/classic';
import { VText } from '@/ui/kit';
import { COLORS } from '@/ui/kit/config/colors';
import { HideBalancesSwitch } from '@/ui/shared/HideBalancesSwitch';
import { BalanceItem } from './BalanceItem';
import { figureType } from './figureType';
import { LastDay } from './LastDay';

interface Props {
  /** No figure is shown that is not known whole; "unpriced" misses only prices. */
  state: 'loading' | 'known' | 'unknown' | 'unpriced';
  /**
   * The coin in which `coinBalance` is counted. The two have to change together, or the figure
   * stands beside the wrong code.
   */
  coinCurrency: string;
  coinBalance: Amount;
  /** No number when the exchange has no rate for the money. */
  fiatBalance: number;
  fiatCurrency: string;
  /**
   * Called on each press of the coin line; the caller keeps the current coin and picks the next.
   */
  switchCoinCurrency(): void;
  /** In USDT. */
  totalLiabilityAmount: Amount;
  /** In the country's money. */
  oneDayPnl: Amount;
  /** No number when there was nothing a day before. */
  oneDayPercentage: number;
  /**
   * Reached from the button that is drawn for "unpriced".
   */
  onReload(): void;
}

/**
 * Stands for a figure that is not known, so that nobody takes it for zero.
 */
const UNKNOWN = '--';

/** The one number that everybody looks for first, in the country's money and in a coin. */
export function Balance({
  state,
  coinCurrency,
  coinBalance,
  fiatBalance,
  fiatCurrency,
  oneDayPnl,
  oneDayPercentage,
  ...props
}: Props) {
  // The fiat figure can be missing even when `state` is "known"; it then reads as dashes, while
  // the coin figure below it is still shown.
  const fiatText = Number.isNaN(fiatBalance)
    ? UNKNOWN
    : formatFiatAmount(fiatBalance, fiatCurrency, { unitFormat: 'unit' });
  const coinText = `≈ ${formatCoinAmount(coinBalance, coinCurrency)} ${toUpperCase(coinCurrency)}`;
  // Needed for the spoken label of the coin button. That is a plain string which
  // `DisplayBalanceView` can't cover, so the amount is left out by hand: when hidden, the first
  // entry is `false`, the filter drops it, and just the words for switching the coin remain.
  const isHidden = useIsBalanceHidden();
  return (
    <View style={styles.balance}>
      <View style={styles.line}>
        <VText color="violet150">{translate('wallet_total')}</VText>
        <HideBalancesSwitch color="violet150" />
      </View>
      {state === 'known' && (
        <>
          <VText type={figureType(fiatText)} color="white" testID="estimated-fiat-balance">
            <DisplayBalanceView>{fiatText}</DisplayBalanceView>
          </VText>
          <Pressable
            role="button"
            aria-label={[!isHidden && coinText, translate('wallet_other_coin')].filter(Boolean).join('. ')}
            testID="switch-coin"
            onPress={props.switchCoinCurrency}
            style={styles.coin}
          >
            <VText color="violet150" testID="estimated-coin-balance">
              <DisplayBalanceView>{coinText}</DisplayBalanceView>
            </VText>
            <Icon icon="chevron-down" size={16} color="violet150" />
          </Pressable>
          <LastDay {...{ oneDayPnl, oneDayPercentage, fiatCurrency }} onDark />
          <Liability amount={props.totalLiabilityAmount} />
        </>
      )}
      {state === 'loading' && (
        <Pulse role="progressbar" aria-label={translate('ui_loading')} style={styles.loading}>
          <View style={[styles.bar, styles.large]} />
          <View style={styles.bar} />
          <View style={styles.bar} />
        </Pulse>
      )}
      {(state === 'unknown' || state === 'unpriced') && (
        <VText type="d4" color="white">
          {UNKNOWN}
        </VText>
      )}
      {state === 'unpriced' && (
        <View role="alert" style={styles.reason}>
          <VText color="violet150">{translate('wallet_prices_missing')}</VText>
          <Pressable role="button" onPress={props.onReload} style={styles.reload}>
            <VText bold color="white">
              {translate('reload')}
            </VText>
          </Pressable>
        </View>
      )}
    </View>
  );
}

/**
 * The link and the check for whether its page is built both use this route. Where the page is not
 * built, the debt is still shown, but as plain text.
 */
const LENDING = { type: 'root.lending.my-assets' };

/** What is owed; nothing when there is nothing to say. */
const Liability = ({ amount }: { amount: Amount }) =>
  Number(amount) > 0 && (
    <BalanceItem
      testID="total-liability"
      label={translate('wallet_liability')}
      amount={amount}
      currency="usdt"
      color="white"
      to={LENDING}
      clickable={isBuilt(LENDING.type)}
    />
  );

/**
 * The coin line is 44 high to be easy to press, but its margins of -8 above and below let it take
 * up only 28 in the column. The loading bars need 80 of their 96: 8 of padding, 24 + 12 + 12 for
 * the bars and two gaps of 12.
 */
const styles = StyleSheet.create({
  balance: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  coin: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, marginVertical: -8 },
  reason: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  reload: { minHeight: 44, justifyContent: 'center' },
  // As high as what will stand there.
  loading: { gap: 12, height: 96, paddingTop: 8 },
  bar: { width: 140, height: 12, borderRadius: 6, backgroundColor: COLORS.primaryB },
  large: { width: 220, height: 24, borderRadius: 12 },
});
