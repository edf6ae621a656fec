/*
 * Gathers the facts of an offer in one card: the price with its note, the counters of places, and
 * a list of labelled facts. Everything is read from the offer at each render, with no state of its
 * own. A native app gets the title here, since the page's header shows only a general one there.
 * For the owner the note under the price is another one, and the link to the owner's profile is
 * left out.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateString, formatDurationInWords } from '@/core/dates';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { RootLink } from '@/ui/shared/RootLink';
import { categories } from '../categories';
import { MissionPrice } from '../MissionPrice';
import { priceNote } from '../priceNote';
import type { MissionOffer } from '../records';
import { MissionOfferSlotsInfo } from './MissionOfferSlotsInfo';

/** What it pays, by when, and how many are at it. */
export function OfferFacts({ offer, isOwn }: { offer: MissionOffer; isOwn: boolean }) {
  // The hours for the work are multiplied by 3600 further down, so 2 hours are formatted from 7200
  // seconds. If the formatter has no words for them, the label stays with an empty value.
  const { title, username, wip_count, completed_count, total_slots, expired_at, work_submission_in_hour, category } =
    offer;
  return (
    <Card style={styles.card}>
      {isNativeApp && (
        <VText heading={2} type="h4">
          {title}
        </VText>
      )}
      <View>
        <MissionPrice of={offer} type="d4" />
        <VText color="text600">{translate(isOwn ? 'mission_offer_for_each' : priceNote(offer))}</VText>
      </View>
      <MissionOfferSlotsInfo wipCount={wip_count} completedCount={completed_count} totalSlots={total_slots} />
      <Facts>
        {!isOwn && (
          <Fact label={translate('mission_offer_by')}>
            <RootLink isTarget to={{ type: 'root.profile', payload: { username } }}>
              {username}
            </RootLink>
          </Fact>
        )}
        <Fact label={translate('deadline_for_starting_mission')}>{formatDateString(expired_at)}</Fact>
        <Fact label={translate('mission_offer_time_for_work')}>
          {formatDurationInWords(work_submission_in_hour * 3600) ?? ''}
        </Fact>
        <Fact label={translate('category')}>{categories[category]}</Fact>
      </Facts>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
