/*
 * Asks for the final yes to a quick trade on a person's offer. The parent opens the popup and gets
 * the answer through onConfirm or onCancel, while the two ticks are kept here. useWorsePrice
 * decides whether the price has to be accepted separately, and a missing offer is allowed. The
 * popup counts as incomplete until both amounts are positive, the terms are ticked and a shown
 * price warning is accepted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectAgreedLatestPolicy, selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import type { RouteAction } from '@/navigation';
import { CheckBox } from '@/ui/kit/CheckBox';
import { VText } from '@/ui/kit/VText';
import type { OfferRecord, OfferType } from '../../../offers/records';
import { TradePopup } from '../../../trade-room';
import type { PreparedTrade } from '../../records';
import { InfoConfirmOffer } from './InfoConfirmOffer';
import { PriceImpactWarning } from './PriceImpactWarning';
import { useWorsePrice } from './useWorsePrice';

interface ConfirmQuickTradeDialogProps {
  isOpened: boolean;
  /** The reader's side. */
  tradeType: OfferType;
  offer?: OfferRecord;
  message?: string;
  /** The offer's own page. */
  page?: RouteAction;
  amounts: PreparedTrade;
  onConfirm(): void;
  onCancel(): void;
}

/** The last question before a trade with somebody: whoever says yes knows the terms, and a price far from the market's. */
export function ConfirmQuickTradeDialog(props: ConfirmQuickTradeDialogProps) {
  const { isOpened, tradeType, offer, message, page, amounts, onConfirm, onCancel } = props;
  // The store gives only the first value. Afterwards the box follows its own presses, which this
  // dialog does not write back to the store.
  const [checkedAgreeTerms, setCheckedAgreeTerms] = useState(useSelector(selectAgreedLatestPolicy));
  const [acceptBadPrice, onSetAcceptBadPrice] = useState(false);
  // Undefined means that there is nothing to warn about, so neither the warning nor its tick is
  // asked for. A value of 0.12 brings up both.
  const worsePrice = useWorsePrice(offer);
  const isNewer = useSelector(selectUserP2PV2Enabled);
  // Both amounts go through Number, so a missing, empty or unreadable one becomes 0 or NaN.
  // Neither is above 0, and the trade can't be confirmed.
  const isPriced = Number(amounts.coin_amount) > 0 && Number(amounts.fiat_amount) > 0;
  return (
    <TradePopup
      isOpened={isOpened}
      title={translate('DIALOGS_CONFIRMATION')}
      isIncomplete={!isPriced || !checkedAgreeTerms || (worsePrice !== undefined && !acceptBadPrice)}
      onConfirm={onConfirm}
      onClose={onCancel}
    >
      <View style={styles.body}>
        <VText type="l2">{message}</VText>
        {isNewer && offer && (
          <InfoConfirmOffer offer={offer} type={tradeType} amounts={amounts} page={page} onLeave={onCancel} />
        )}
        {worsePrice !== undefined && (
          <PriceImpactWarning priceImpact={worsePrice} {...{ tradeType, acceptBadPrice, onSetAcceptBadPrice }} />
        )}
        <CheckBox
          testID="checkbox-agree-terms"
          labelProps={{ color: 'text900' }}
          title={translate('agree_terms_checkbox_title')}
          checked={checkedAgreeTerms}
          onPress={() => setCheckedAgreeTerms(!checkedAgreeTerms)}
        />
      </View>
    </TradePopup>
  );
}

const styles = StyleSheet.create({ body: { gap: 16 } });
