import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWorth } from '@/core/accounts';
import { renderHideBalance, useIsBalanceHidden } from '@/core/accounts/hiding';
import { type Amount, formatUniAmount, toLowerCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { IconWithText, Lozenge, PlainText, VerticalLayout } from '@/ui/classic';
import GiftBoxButton from '../gift-box';
import { inOneLine } from './inOneLine';
import { useHasGiftBox } from './useHasGiftBox';
import { useShownFrozen } from './useShownFrozen';

interface Block {
  currency: string;
  amount: Amount;
}

interface Props {
  currency: string;
  balance: Amount;
  availableBalance: Amount;
  frozenBalance: Amount;
  /** What is owed, in USDT. */
  liabilityBalance?: Amount;
  /** The part of the frozen balance that is no business of this page. */
  hiddenFromWalletPageBalance?: Amount;
}

/** All that is to say of one balance. */
export const WalletItemInfo = memo(
  ({ currency, balance, availableBalance, frozenBalance, liabilityBalance, hiddenFromWalletPageBalance }: Props) => (
    // On the right everywhere: amounts with two decimals and with eight make one column.
    <VerticalLayout testID="balance-item" itemSpacing="xs" alignItems="flex-end">
      <WalletAvailableBalance currency={currency} amount={availableBalance} />
      <WalletFrozenBalance {...{ currency, hiddenFromWalletPageBalance }} amount={frozenBalance} />
      <WalletLiability currency={currency} amount={liabilityBalance} />
      <WalletUsdtEstimate currency={currency} amount={balance} />
    </VerticalLayout>
  ),
);

/** Nothing is a quiet 0, so that the eye finds what there is. A hidden balance does not even tell that. */
function useBalanceLook(amount: Amount) {
  const isHidden = useIsBalanceHidden();
  const isNothing = !isHidden && Number(amount) === 0;
  return { isNothing, color: isNothing ? 'text500' : 'base' } as const;
}

const WalletAvailableBalance = memo(({ currency, amount }: Block) => {
  const { isNothing, color } = useBalanceLook(amount);
  // What is there never reads as nothing.
  const options = { keepsFirstDigits: true, stripInsignificantZeros: isNothing };
  return (
    <VerticalLayout.Item testID={`${currency}-available-balance`}>
      <PlainText testID="available-balance" size={16} bold={!isNothing} color={color}>
        {renderHideBalance(amount, currency, options)}
      </PlainText>
    </VerticalLayout.Item>
  );
});

interface NoteProps {
  icon: string;
  /** What the icon says to those who do not see it. */
  meaning: string;
  testID: string;
  children: ReactNode;
}

/** An amount that needs a remark. */
const Note = ({ icon, meaning, testID, children }: NoteProps) => (
  <VerticalLayout.Item>
    <Lozenge testID={testID} variant="third" special>
      <IconWithText icon={icon} iconProps={{ size: 12, color: 'text600', accessibilityLabel: meaning }} spacing="xs">
        {children}
      </IconWithText>
    </Lozenge>
  </VerticalLayout.Item>
);

const WalletFrozenBalance = memo(
  ({ currency, amount, hiddenFromWalletPageBalance }: Block & Pick<Props, 'hiddenFromWalletPageBalance'>) => {
    const shown = useShownFrozen(amount, hiddenFromWalletPageBalance);
    const text = renderHideBalance(shown, currency, { keepsFirstDigits: true });
    const hasGiftBox = useHasGiftBox(currency);
    // Too little to be seen is nothing to be told of.
    const isSeen = Number(shown) > 0 && formatUniAmount(shown, currency) !== formatUniAmount(0, currency);
    if (!isSeen && !hasGiftBox) return null;
    return (
      <View style={styles.notes}>
        {isSeen && (
          <Note testID="frozen-balance" icon="lock" meaning={translate('frozen')}>
            {text}
          </Note>
        )}
        {hasGiftBox && <GiftBoxButton />}
      </View>
    );
  },
);

const WalletLiability = memo(({ currency, amount }: { currency: string; amount?: Amount }) => {
  const text = renderHideBalance(amount ?? 0, 'usdt', { unitFormat: 'unit' });
  if (!(Number(amount) > 0)) return null;
  return (
    <Note testID={`liability-amount ${currency}`} icon="liability-icon" meaning={translate('wallet_liability')}>
      {inOneLine(text)}
    </Note>
  );
});

/** In the country's money, at the rates of this moment; nothing while they are unknown. */
function WalletUsdtEstimate({ currency, amount }: Block) {
  const { money, worth } = useWorth(amount, currency);
  if (currency === toLowerCase(money) || Number.isNaN(worth)) return null;
  return <EstimateView {...{ currency, money }} amount={worth} />;
}

const EstimateView = memo(({ currency, money, amount }: Block & { money: string }) => {
  const { isNothing, color } = useBalanceLook(amount);
  const options = { recalculatePrecicionIfZero: true, stripInsignificantZeros: isNothing, unitFormat: 'unit' } as const;
  return (
    <VerticalLayout.Item testID={`${currency}-usdt-estimation-balance`}>
      <PlainText size={14} color={color}>
        {inOneLine(renderHideBalance(amount, money, options))}
      </PlainText>
    </VerticalLayout.Item>
  );
});

const styles = StyleSheet.create({
  // Beside each other where the column is wide enough.
  notes: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 40, rowGap: 4 },
});
