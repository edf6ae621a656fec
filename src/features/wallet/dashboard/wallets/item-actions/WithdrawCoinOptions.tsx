/*
 * Lists the ways to send a coin as pressable rows that lead to the same withdrawal form and differ
 * in the withdrawalType they put in the query. The row for sending to another user drops out while
 * the session's withdrawal whitelist is on. The shown state belongs to the caller: a press asks
 * for it to end through setShow, and nothing is kept here.
 */
import { useStateGo } from '@/core/location';
import { useIsWithdrawalWhitelistEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { Box, IconWithText, PlainText, VerticalLayout } from '@/ui/classic';

export interface WithdrawCoinOptionsProps {
  coinCurrency: string;
  setShow(show: boolean): void;
  /** Told before the way leads on to the form. */
  onWithdrawalClick?: () => void;
}

/** The ways of sending a coin. */
export function WithdrawCoinOptions({ coinCurrency, setShow, onWithdrawalClick }: WithdrawCoinOptionsProps) {
  const stateGo = useStateGo();
  const isWhitelistOn = useIsWithdrawalWhitelistEnabled();
  // Called while rendering with the type, it returns the press handler, so nothing happens until a
  // row is pressed. The view is told to close and the callback runs before the route changes. For
  // btc and 'donate_to_username' the form gets payload { coinCurrency: 'btc' } and query {
  // withdrawalType: 'donate_to_username' }.
  const open = (withdrawalType: string) => () => {
    setShow(false);
    onWithdrawalClick?.();
    stateGo({ type: 'root.withdrawalCoin', payload: { coinCurrency }, query: { withdrawalType } });
  };
  // The translated text doubles as the React key below, so two visible rows must not share the
  // same wording.
  const options = [
    {
      text: translate('withdraw_to_address'),
      description: translate('withdraw_to_address_description'),
      icon: 'wallet',
      testID: 'withdraw-to-wallet',
      visible: true,
      onClick: open('withdraw_to_wallet'),
    },
    {
      text: translate('withdraw_to_user'),
      description: translate('withdraw_to_user_description'),
      icon: 'user',
      testID: 'donate-to-username',
      visible: !isWhitelistOn, // then coins go to saved addresses only
      onClick: open('donate_to_username'),
    },
  ];
  return (
    <VerticalLayout itemSpacing="md">
      {options
        .filter(option => option.visible)
        .map(({ text, description, icon, testID, onClick }) => (
          <Box
            key={text}
            testID={testID}
            size="lg"
            variant="white"
            borderColor="gray-light"
            hoverColor="gray-light"
            onClick={onClick}
          >
            <IconWithText icon={icon} iconProps={{ size: 28, color: 'secondary' }} spacing="md">
              <VerticalLayout itemSpacing="xs">
                <PlainText bold size={16}>
                  {text}
                </PlainText>
                <PlainText size={14}>{description}</PlainText>
              </VerticalLayout>
            </IconWithText>
          </Box>
        ))}
    </VerticalLayout>
  );
}
