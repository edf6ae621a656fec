/*
 * Gives the owner the commands for an offer, a message if it is closed, and the list of
 * applicants. The reason for closing does double duty: it is shown, and it stops further choosing.
 * Deleting goes through a dialog, which dispatches the action itself; here only its being open is
 * kept.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { useCanEditMissionOffer } from '../../permissions';
import type { MissionOffer } from '../../records';
import { whyClosed } from '../../whyClosed';
import { Applicants } from './Applicants';
import { DeleteMissionOfferConfirmDialog } from './dialogs';

/** What its owner can do with it, and who wants to do it. */
export function OwnOffer({ offer }: { offer: MissionOffer }) {
  // Either of the last two is enough to show the applicants: an offer that requires no application
  // but has 2 of them still lists them.
  const { id, application_required, applications_count } = offer;
  // A translation key when the offer is closed, otherwise falsy.
  const closed = whyClosed(offer);
  const stateGo = useStateGo();
  // This governs only the edit button; the delete button doesn't depend on it.
  const canEdit = useCanEditMissionOffer();
  const [isDeleting, setDeleting] = useState(false);
  return (
    <>
      {closed && (
        <Card>
          <Message message={translate(closed)} />
        </Card>
      )}
      <Card style={styles.commands}>
        <Button
          type="light"
          testID="delete-mission-offer"
          title={translate('delete')}
          onPress={() => setDeleting(true)}
          style={styles.command}
        />
        {canEdit && (
          <Button
            title={translate('edit')}
            onPress={() => stateGo({ type: 'root.missionOfferEdit', payload: { id } })}
            style={styles.command}
          />
        )}
      </Card>
      {(application_required || applications_count > 0) && <Applicants offerId={id} mayChoose={!closed} />}
      <DeleteMissionOfferConfirmDialog id={id} open={isDeleting} setOpen={setDeleting} />
    </>
  );
}

const styles = StyleSheet.create({ commands: { flexDirection: 'row', gap: 12 }, command: { flex: 1 } });
