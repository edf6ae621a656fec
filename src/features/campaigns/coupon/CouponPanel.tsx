/*
 * Shows the campaign's name and end date, and below them one of three things: the form for a
 * logged-in user, a login button for a stranger, or neither once the campaign is over.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateTime, parseMoment } from '@/core/dates';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { useLoginHere } from '@/navigation/location/useLoginHere';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { useHasCome } from '@/ui/base/useHasCome';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { CouponForm } from './CouponForm';
import type { CouponCampaign } from './records';

/** What the campaign is, until when, and the way to use a coupon: for strangers, that is to log in. */
export function CouponPanel({ campaign: { id, name, end_date } }: { campaign: CouponCampaign }) {
  const isLoggedIn = useIsLoggedIn();
  const logInHere = useLoginHere();
  // Without a parsed end the date line is left out.
  const end = parseMoment(end_date);
  // Compared in milliseconds, whereas `formatDateTime` below is given seconds. Once the end has
  // come, the form disappears even for a user who is logged in.
  const isOver = useHasCome(end?.valueOf());
  return (
    <View style={styles.panel}>
      <VText heading={PAGE_HEADING} type="h3" align="center">
        {name}
      </VText>
      {end && (
        <VText color="text600" align="center">
          {isOver ? translate('coupon_over') : translate('coupon_until', { date: formatDateTime(end.unix()) })}
        </VText>
      )}
      {!isOver && !isLoggedIn && <Button fullWidth title={translate('coupon_log_in')} onPress={logInHere} />}
      {!isOver && isLoggedIn && <CouponForm campaignId={id} />}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 16 } });
