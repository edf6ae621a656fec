/*
 * Shows one offer as a row that links to its details. Whether it is open is worked out once from
 * the expiry flag and the places left, and that decides between two sets of notes: places and
 * deadline while one can start, or a single label that says why not.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateString } from '@/core/dates';
import { usePageLink } from '@/core/location/pageLink';
import { beforeValue, translate } from '@/i18n';
import { Surface } from '@/ui/base/Surface';
import { Lozenge } from '@/ui/classic/Lozenge';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { categories } from '../categories';
import { placesLeft } from '../placesLeft';
import type { MissionOffer } from '../records';
import { TitleAndPrice } from '../TitleAndPrice';

/** What there is to do, what one gets for it, and whether one can still start. */
export function MissionOfferItem({ offer }: { offer: MissionOffer }) {
  // The expired flag comes with the offer; no clock is read here, so the row doesn't close by
  // itself while it is on screen.
  const { id, category, application_required, expired, expired_at } = offer;
  const link = usePageLink({ type: 'root.missionOfferDetails', payload: { id } });
  // With 10 slots, 3 people at work and 1 done, 6 places are left. The number never falls below 0.
  const places = placesLeft(offer);
  // Both must hold. An offer that is expired and full as well is labelled as over, since expiry is
  // asked first.
  const isOpen = !expired && places > 0;
  // The test id carries the offer's id, and tests find the rows by its prefix.
  return (
    <Surface {...link} testID={`mission-offer-${id}`} hoverColor={COLORS.violet40} style={styles.offer}>
      <TitleAndPrice of={offer} />
      <View style={styles.notes}>
        <Lozenge variant="gray-light">{categories[category]}</Lozenge>
        {application_required && <Lozenge variant="info-light">{translate('mission_offer_needs_application')}</Lozenge>}
        {isOpen ? (
          <VText type="l4" color="text600">
            {`${beforeValue(translate('mission_offer_places_left'))}${places}`}
          </VText>
        ) : (
          <Lozenge variant="cancel-light">{translate(expired ? 'mission_offer_over' : 'mission_offer_full')}</Lozenge>
        )}
        {isOpen && (
          <VText type="l4" color="text600">
            {`${beforeValue(translate('deadline_for_starting_mission'))}${formatDateString(expired_at)}`}
          </VText>
        )}
      </View>
    </Surface>
  );
}

/**
 * The notes wrap onto further lines on narrow screens, which is why they have a row gap of their
 * own.
 */
const styles = StyleSheet.create({
  offer: { gap: 8, marginBottom: 12, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  notes: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 6 },
});
