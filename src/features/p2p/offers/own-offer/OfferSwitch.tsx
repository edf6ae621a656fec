/*
 * Turns an offer on or off and says in words which it is, with the hours of its schedule when that
 * is enabled. The component holds no state: the switch dispatches an action and follows the offer
 * it is given.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { VSwitch } from '@/ui/classic/VSwitch';
import { VText } from '@/ui/kit/VText';
import { disableOffer, enableOffer } from '../offer-toolbox/actions';
import type { OwnOffer } from '../records';

/** Whether others see an offer, and when. */
export function OfferSwitch({ offer }: { offer: OwnOffer }) {
  const dispatch = useDispatch();
  // Somebody blacklisted can still turn an offer off but not on again, because the switch is
  // locked only while the offer is off.
  const isBlacklisted = useCurrentUser()?.is_in_blacklist;
  // An offer that doesn't say `disabled` counts as on. `switching` shows the switch as loading.
  const { disabled = false, switching, schedule_enabled, schedule_from, schedule_to } = offer;
  return (
    <View style={styles.row}>
      <VSwitch
        testID="btn-toggle-offer"
        accessibilityLabel={translate('offer_is_on')}
        value={!disabled}
        loading={switching}
        disabled={disabled && isBlacklisted}
        onValueChange={on => void dispatch(on ? enableOffer(offer) : disableOffer(offer))}
      />
      <View style={styles.words}>
        <VText bold color={disabled ? 'text600' : 'green600'}>
          {translate(disabled ? 'inactive' : 'active')}
        </VText>
        {schedule_enabled && <VText type="l4" color="text600">{`${schedule_from} – ${schedule_to}`}</VText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1 },
});
