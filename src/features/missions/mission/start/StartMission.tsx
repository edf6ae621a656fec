/*
 * Shows what an offer pays and requires, and the one way on that fits the reader. WayIn looks
 * first for a mission already begun, then for a reason why the offer is closed, and only then
 * names the deadline and the locked money. StartButton sends createMission, and the routine leads
 * to the new mission.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { serverNow } from '@/core/clock';
import { formatDateTime } from '@/core/dates';
import { useStateGo } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { useLoginHere } from '@/navigation/location/useLoginHere';
import { Message } from '@/ui/classic/Message';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { MissionPrice } from '../../MissionPrice';
import { priceNote } from '../../priceNote';
import type { MissionOffer } from '../../records';
import { whyClosed } from '../../whyClosed';
import { createMission } from '../actions';
import { MissionRequirements } from '../MissionRequirements';
import { mission } from '../slice';

/**
 * The requirements stay readable below the card, also when the offer can no longer be started.
 */
function Terms({ offer }: { offer?: MissionOffer }) {
  if (!offer) return null;
  return (
    <>
      <Card style={styles.card}>
        <View>
          <MissionPrice of={offer} type="d4" />
          <VText color="text600">{translate(priceNote(offer))}</VText>
        </View>
        <WayIn offer={offer} />
      </Card>
      <MissionRequirements requirements={offer.requirements} />
    </>
  );
}

/** Whoever has begun comes back to that. Nothing is promised for a mission that nobody can start any more. */
function WayIn({ offer }: { offer: MissionOffer }) {
  const stateGo = useStateGo();
  const begun = offer.current_user_mission_id;
  // Must come before the check for closed offers: someone who has begun still needs the way to
  // their mission when all places are taken.
  if (begun)
    return (
      <Button
        title={translate('mission_offer_own_mission')}
        onPress={() => stateGo({ type: 'root.mission', payload: { id: begun } })}
      />
    );
  const closed = whyClosed(offer);
  if (closed) return <Message message={translate(closed)} />;
  // Counted in seconds, as if the reader began now: with 48 hours the work is due 172800 seconds
  // from now. It moves on with each render until the mission is really started.
  const dueAt = serverNow() / 1000 + offer.work_submission_in_hour * 3600;
  return (
    <>
      <Facts>
        <Fact label={translate('deadline_for_work_submission')}>{formatDateTime(dueAt)}</Fact>
      </Facts>
      <Message type="success" message={translate('mission_offer_money_locked', { requester: offer.username })} />
      <StartButton offerId={offer.id} />
    </>
  );
}

/** Whether this very person may begin is the servers' word. */
function StartButton({ offerId }: { offerId: number }) {
  const dispatch = useDispatch();
  const logIn = useLoginHere();
  const isLoggedIn = useIsLoggedIn();
  // One flag in the slice for any offer, raised by createMission and lowered by either answer.
  const { createLoading } = useSelector(mission.select);
  // A visitor gets the login in place of the start, so createMission is not sent from here without
  // a session.
  if (!isLoggedIn) return <Button title={translate('mission_offer_log_in')} onPress={logIn} />;
  return (
    <Button
      title={translate('mission_offer_start')}
      loading={createLoading}
      onPress={() => dispatch(createMission({ mission_offer_id: offerId }))}
    />
  );
}

export const StartMission = withSimpleLoading(Terms, { isPage: true });

const styles = StyleSheet.create({ card: { gap: 16 } });
