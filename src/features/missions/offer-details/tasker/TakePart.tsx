/*
 * Chooses what a reader of somebody's offer can do next, by going through the obstacles in order.
 * A mission they already have comes first, then the reason the offer is closed, and only then the
 * way in: logging in, applying or starting. Apart from the login, all that decides this is read
 * from the offer.
 */
import { StyleSheet } from 'react-native';
import { useStateGo } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { useLoginHere } from '@/navigation/location/useLoginHere';
import { Message } from '@/ui/classic/Message';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import type { MissionOffer } from '../../records';
import { whyClosed } from '../../whyClosed';
import { UploadApplication } from './UploadApplication';

/** The next step into the mission, whatever stands in the way. */
export function TakePart({ offer }: { offer: MissionOffer }) {
  const stateGo = useStateGo();
  const logIn = useLoginHere();
  const isLoggedIn = useIsLoggedIn();
  const { id, username, application_required, current_user_mission_id } = offer;
  // Null becomes undefined, since UploadApplication takes anything but undefined for an
  // application already sent.
  const application = offer.current_user_application ?? undefined;

  // This stands before the check for closed offers, so that whoever has a mission here still
  // reaches it once the offer is closed.
  if (current_user_mission_id)
    return (
      <Card>
        <Button
          title={translate('mission_offer_own_mission')}
          onPress={() => stateGo({ type: 'root.mission', payload: { id: current_user_mission_id } })}
        />
      </Card>
    );
  const closed = whyClosed(offer);
  if (closed) {
    // Places come free as long as somebody is at work.
    const isTooLate = application?.status === 'approved' && !offer.expired && offer.wip_count > 0;
    // An approved reader of an unexpired offer with a wip_count of 2 gets the special words; with
    // 0 they get the plain reason.
    const words = isTooLate ? translate('mission_offer_full_chosen', { requester: username }) : translate(closed);
    return (
      <Card>
        <Message message={words} />
      </Card>
    );
  }

  // Where no application is required its status doesn't matter; otherwise the start button waits
  // for an approval.
  const mayStart = !application_required || application?.status === 'approved';
  return (
    <Card style={styles.card}>
      {isLoggedIn && application_required && (
        <UploadApplication missionOfferId={id} currentUserApplication={application} />
      )}
      {application?.status !== 'rejected' && (
        <Message type="success" message={translate('mission_offer_money_locked', { requester: username })} />
      )}
      {!isLoggedIn && <Button title={translate('mission_offer_log_in')} onPress={logIn} />}
      {isLoggedIn && mayStart && (
        <Button
          title={translate('mission_offer_start')}
          onPress={() => stateGo({ type: 'root.missionCreate', query: { missionOfferId: String(id) } })}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
