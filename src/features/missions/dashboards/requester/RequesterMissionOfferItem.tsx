/*
 * Draws one of the user's own offers with its counts and the commands to edit or delete it. The
 * facts link to the offer's page, while Delete only opens a dialog that belongs to this row. The
 * deletion starts once the dialog is confirmed, and the row itself doesn't wait for the result.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { usePageLink } from '@/core/location/pageLink';
import { beforeValue, translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Surface } from '@/ui/base/Surface';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { useCanEditMissionOffer } from '../../permissions';
import type { MissionOffer } from '../../records';
import { TitleAndPrice } from '../../TitleAndPrice';
import { DeleteDashboardMissionOfferConfirmDialog } from './DeleteDashboardMissionOfferConfirmDialog';

/** One own offer: how many people want to do it, are at it, and are done. */
export function RequesterMissionOfferItem({ offer, isBusy }: { offer: MissionOffer; isBusy: boolean }) {
  const { id, expired, applications_count, wip_count, completed_count, total_slots } = offer;
  const link = usePageLink({ type: 'root.missionOfferDetails', payload: { id } });
  const stateGo = useStateGo();
  // Both conditions must hold: the user may edit, and the edit page is part of this build. The
  // hook comes first so that it is called on every render.
  const canEdit = useCanEditMissionOffer() && isBuilt('root.missionOfferEdit');
  // Each row keeps its own flag, so opening one dialog leaves those of the other rows closed.
  const [isDeleting, setDeleting] = useState(false);
  // Applicants stand alone because they aren't measured against the slots. The other two are: with
  // wip_count 1 and total_slots 3 the text ends in "1/3".
  const counts = [
    `${beforeValue(translate('mission_offer_applicants'))}${applications_count}`,
    `${beforeValue(translate('status_in_progress'))}${wip_count}/${total_slots}`,
    `${beforeValue(translate('status_completed'))}${completed_count}/${total_slots}`,
  ];
  // The commands and the dialog stand beside the linked Surface and not inside it, so that
  // pressing Delete or Edit isn't also a press on the link to the offer.
  return (
    <View testID={`own-offer-${id}`} style={styles.offer}>
      <Surface {...link} hoverColor={COLORS.violet40} style={styles.facts}>
        <TitleAndPrice of={offer} />
        <View style={styles.counts}>
          {expired && <Lozenge variant="cancel-light">{translate('mission_offer_over')}</Lozenge>}
          {counts.map(count => (
            <VText key={count} type="l4" color="text600">
              {count}
            </VText>
          ))}
        </View>
      </Surface>
      <View style={styles.commands}>
        {canEdit && (
          <Button
            type="text"
            size="small"
            title={translate('edit')}
            onPress={() => stateGo({ type: 'root.missionOfferEdit', payload: { id } })}
          />
        )}
        <Button type="text" size="small" title={translate('delete')} onPress={() => setDeleting(true)} />
      </View>
      <DeleteDashboardMissionOfferConfirmDialog id={id} open={isDeleting} setOpen={setDeleting} isBusy={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({
  offer: { marginBottom: 12, borderRadius: 4, backgroundColor: COLORS.white },
  facts: { gap: 8, padding: 16, paddingBottom: 4 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 6 },
  commands: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: 8, paddingBottom: 4 },
});
