/*
 * Stands between choosing an offer and opening the trade. The side the user takes selects both the
 * explanation and the key under which it is remembered; once that key is in the user's settings,
 * the explanation and its checkbox give way to a shorter step. The offer's own terms are shown
 * either way, since they differ from offer to offer.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { selectUserSettings } from '@/core/session';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { CheckBox } from '@/ui/kit/CheckBox';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { OfferRecord } from '../../offers/records';
import { StepFrame } from '../opening-step';
import { markWarningAsSeen } from './actions';

interface PreTradeWarningsProps {
  offer: OfferRecord;
  /** The user may go on. */
  onDismiss(): void;
}

/** How the trade goes, and what to watch out for, before coin is locked and money sent. */
export function PreTradeWarnings({ offer, onDismiss }: PreTradeWarningsProps) {
  const dispatch = useDispatch();
  // The type is told from the side of whoever made the offer: on a 'sell' offer the user buys, and
  // gets 'before_buying'.
  const isBuying = offer.offer_type === 'sell';
  const warning = isBuying ? 'before_buying' : 'before_selling';
  const seen = useSelector((state: RootState) => selectUserSettings(state, 'seen_warnings')) as string[] | undefined;
  // Settings without a list count as not seen, so in doubt the explanation is shown. The two keys
  // are separate: having seen 'before_buying' does not silence 'before_selling'.
  const isKnown = seen?.includes(warning) ?? false;
  const [isEnough, setEnough] = useState(false);

  const open = () => {
    // A tick is only local until the trade is opened; leaving the step earlier stores nothing.
    // Going on does not require the tick.
    if (isEnough) dispatch(markWarningAsSeen({ warning }));
    onDismiss();
  };
  return (
    <StepFrame
      testID="pre-trade-warnings"
      title={translate(isKnown ? 'trade_ready_to_open' : 'trade_how_it_goes')}
      nextStep={<Button fullWidth testID="open-prepared-trade" title={translate('trade_open')} onPress={open} />}
    >
      {!isKnown && (
        <>
          {isBuying ? <BeforeBuying offer={offer} /> : <BeforeSelling offer={offer} />}
          <CheckBox
            testID="warning-seen"
            checked={isEnough}
            onPress={() => setEnough(!isEnough)}
            title={translate('trade_do_not_explain_again')}
          />
        </>
      )}
      {!!offer.terms_of_trade && (
        <View style={styles.terms}>
          <VText bold>{translate('trade_terms_of', { username: offer.username })}</VText>
          <VText>{offer.terms_of_trade}</VText>
        </View>
      )}
    </StepFrame>
  );
}

/**
 * The default of 15 applies only when `payment_time` is undefined: an offer with 30 gives a window
 * of 30, one without the field gives 15, and a 0 would stay 0.
 */
function BeforeBuying({ offer: { coin_currency, payment_time = 15 } }: { offer: OfferRecord }) {
  const coin = displayCurrency(coin_currency);
  return (
    <View style={styles.points}>
      <Point icon="lock">{translate('trade_coin_locked_for_you', { coin })}</Point>
      <Point icon="wallet">{translate('trade_pay_from_own_account')}</Point>
      <Point icon="clock">{translate('mark_as_paid_on_time', { coin, payment_window: payment_time })}</Point>
    </View>
  );
}

/**
 * Names no time limit, as the payment window binds the buyer. The middle point reuses the text
 * that `TradeSellerAlert` shows once the trade is paid.
 */
function BeforeSelling({ offer: { coin_currency } }: { offer: OfferRecord }) {
  const coin = displayCurrency(coin_currency);
  return (
    <View style={styles.points}>
      <Point icon="lock">{translate('trade_your_coin_locked', { coin })}</Point>
      <Point icon="wallet">{translate('warning_before_release_trade')}</Point>
      <Point icon="clock">{translate('release_when_get_paid', { coin })}</Point>
    </View>
  );
}

const Point = ({ icon, children }: { icon: string; children: ReactNode }) => (
  <View style={styles.point}>
    <Icon name={icon} size={20} color="primaryA" />
    <View style={styles.words}>
      <VText>{children}</VText>
    </View>
  </View>
);

/**
 * React Native does not shrink flex children by default; `flexShrink` on `words` lets a long text
 * wrap beside its icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  points: { gap: 12 },
  point: { flexDirection: 'row', gap: 12 },
  words: { flexShrink: 1 },
  terms: { gap: 4 },
});
