/*
 * Wraps a sending form with what its user should know first: notices for this coin, a warning when
 * withdrawals of it are closed, and a request to verify the phone number. These stand above the
 * form and don't replace it: the children and the next step are rendered in every case. The same
 * content then goes into one of two layouts, depending on the platform.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { setTranslated } from '@/core/env';
import { selectIsPhoneNumberVerified } from '@/core/session';
import { VerifyPhoneNumberNoticeContainer } from '@/features/verification/phone';
import { translate } from '@/i18n';
import { NoticeMessages, useHasNoticeMessages } from '@/navigation/notices';
import { isNativeApp } from '@/platform/target';
import { UnseenHeading } from '@/ui/base/UnseenHeading';
import { Message } from '@/ui/classic/Message';
import { Card } from '@/ui/kit/Card';
import { PageWithNextStep } from '@/ui/shared/PageWithNextStep';
import { isCoinRestricted } from '../../../dashboard/networks';

interface Props {
  coinCurrency: string;
  nextStep: ReactNode;
  children: ReactNode;
}

/** The frame of every way of sending. On the phone it is a screen of its own. */
export function WithdrawCoinFrame({ coinCurrency, nextStep, children }: Props) {
  const title = translate('withdraw_coin_title', { coin: displayCurrency(coinCurrency) });
  const isPhoneVerified = useSelector(selectIsPhoneNumberVerified);
  // An effect may return only a cleanup function or nothing; "void" drops whatever the call
  // returns. It runs again only when the title changes, such as for another coin.
  useEffect(() => void setTranslated(title), [title]);
  // Asked ahead of rendering, because the card would otherwise stand there empty when there is no
  // notice for this coin.
  const hasNotices = useHasNoticeMessages(['wallet_coin_withdrawal'], coinCurrency);
  const content = (
    <>
      {hasNotices && (
        <Card testID="wallet-coin-withdrawal-messages">
          <NoticeMessages places={['wallet_coin_withdrawal']} coinCurrency={coinCurrency} />
        </Card>
      )}
      {isCoinRestricted(coinCurrency, 'withdrawal') && (
        <Card>
          <Message type="danger" message={translate('withdrawal_closed', { coin: displayCurrency(coinCurrency) })} />
        </Card>
      )}
      {!isPhoneVerified && (
        <View style={styles.missing}>
          <VerifyPhoneNumberNoticeContainer reason={translate('withdrawal_needs_phone_number')} />
        </View>
      )}
      <View testID="withdrawal-container">{children}</View>
    </>
  );
  // In the browser the next step simply follows the content, and the title is left to the
  // surrounding page.
  if (!isNativeApp)
    return (
      <View>
        {content}
        {nextStep}
      </View>
    );
  return (
    <PageWithNextStep nextStep={nextStep}>
      <UnseenHeading>{title}</UnseenHeading>
      <View style={styles.screen}>{content}</View>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ screen: { padding: 16, paddingTop: 12 }, missing: { marginBottom: 12 } });
