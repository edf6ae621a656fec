/*
 * Asks the seller to confirm the release of the coin, and keeps the confirm button disabled until
 * a box is ticked. The tick is the only state here, and each way of closing passes through one
 * function that clears it. Gift card trades get their own text for the box and no warning about
 * money.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { CheckBox } from '@/ui/kit/CheckBox';
import { VText } from '@/ui/kit/VText';
import { factsOf } from '../now/situation';
import type { TradeWithRole } from '../records';
import { TradePopup } from './TradePopup';

interface ReleaseTradePopupProps {
  isOpened: boolean;
  tradeWithRole: TradeWithRole;
  onRelease(): void;
  onClose(): void;
}

/** The last question before the coin goes to the buyer for good. */
export function ReleaseTradePopup({ isOpened, tradeWithRole, onRelease, onClose }: ReleaseTradePopupProps) {
  const [hasSeenMoney, setHasSeenMoney] = useState(false);
  // Clears the tick before telling the owner. The component can stay mounted while closed, and
  // without this the next opening would start with the box ticked and the release one press away.
  const close = () => {
    setHasSeenMoney(false);
    onClose();
  };
  const facts = factsOf(tradeWithRole);
  const isCard = Boolean(tradeWithRole.trade.gift_card_type);
  return (
    <TradePopup
      isOpened={isOpened}
      onClose={close}
      title={translate('trade_release_question', facts)}
      cancelTitle={translate('trade_release_later')}
      confirmTitle={translate('trade_release_confirm', facts)}
      isIncomplete={!hasSeenMoney}
      onConfirm={() => {
        // Called before closing and not awaited, so the popup goes away without knowing the
        // result.
        onRelease();
        close();
      }}
    >
      <View style={styles.body}>
        <VText>{translate('trade_release_is_final', facts)}</VText>
        {!isCard && <AlertSection type="warning" hideCloseBtn content={translate('warning_before_release_trade')} />}
        <CheckBox
          testID="has-seen-money"
          checked={hasSeenMoney}
          onPress={() => setHasSeenMoney(!hasSeenMoney)}
          title={translate(isCard ? 'trade_card_is_redeemed' : 'trade_money_is_there', facts)}
        />
      </View>
    </TradePopup>
  );
}

const styles = StyleSheet.create({ body: { gap: 12 } });
