/*
 * Puts the last step before a trade in front of the user: the points to know, the owner's terms if
 * there are any, and the button that opens the trade. The user's settings decide whether the
 * points are explained again, and a ticked box adds this warning to those seen when the button is
 * pressed. Trades paid from the wallet are an exception: they explain themselves each time and
 * offer no such box.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserSettings } from '@/core/session';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { CheckBox } from '@/ui/kit/CheckBox';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { selectPreparedTrade } from '../../offers/prepared-trade';
import type { OfferRecord } from '../../offers/records';
import { StepFrame } from '../step-frame';
import { markWarningAsSeen } from './actions';
import { isPaidFromWallet, openingWords, pointsToKnow } from './pointsToKnow';

interface PreTradeWarningsProps {
  offer: OfferRecord;
  /** The user may go on. */
  onDismiss(): void;
}

/** How the trade goes, and what to watch out for, before coin is locked and money sent. */
export function PreTradeWarnings({ offer, onDismiss }: PreTradeWarningsProps) {
  const dispatch = useDispatch();
  const isBuying = offer.offer_type === 'sell';
  // Buying and selling are remembered apart: who has had enough of the one explanation still gets
  // the other.
  const warning = isBuying ? 'before_buying' : 'before_selling';
  // While the settings hold no such list, the warning counts as not seen and is explained.
  const seen = useSelector((state: RootState) => selectUserSettings(state, 'seen_warnings')) as string[] | undefined;
  // Where the press itself pays, that is said each time.
  const isKnown = !isPaidFromWallet(offer) && (seen?.includes(warning) ?? false);
  const [isEnough, setEnough] = useState(false);
  const trade = useSelector(selectPreparedTrade);

  // Without the tick nothing is stored, and the points come back with the next trade. The way on
  // does not wait for the mark to be saved.
  const open = () => {
    if (isEnough) dispatch(markWarningAsSeen({ warning }));
    onDismiss();
  };
  // Points are keyed by their icon, so one list from pointsToKnow must not use the same icon
  // twice. Terms stay visible even where the points are left out.
  return (
    <StepFrame
      testID="pre-trade-warnings"
      title={translate(isKnown ? 'trade_ready_to_open' : 'trade_how_it_goes')}
      nextStep={<Button fullWidth testID="open-prepared-trade" title={openingWords(offer, trade)} onPress={open} />}
    >
      {!isKnown && (
        <View style={styles.points}>
          {pointsToKnow(offer, trade).map(([icon, text]) => (
            <View key={icon} style={styles.point}>
              <Icon name={icon} size={20} color="primaryA" />
              <View style={styles.words}>
                <VText>{text}</VText>
              </View>
            </View>
          ))}
        </View>
      )}
      {!isKnown && !isPaidFromWallet(offer) && (
        <CheckBox
          testID="warning-seen"
          checked={isEnough}
          onPress={() => setEnough(!isEnough)}
          title={translate('trade_do_not_explain_again')}
        />
      )}
      {!!offer.terms_of_trade && (
        <View style={styles.terms}>
          <VText bold>{translate('trade_terms_of', { username: offer.username })}</VText>
          <VText>{offer.terms_of_trade}</VText>
          <VText color="text600">{translate('trade_open_accepts_terms')}</VText>
        </View>
      )}
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  points: { gap: 12 },
  point: { flexDirection: 'row', gap: 12 },
  words: { flexShrink: 1 },
  terms: { gap: 4 },
});
