/*
 * Gathers what the offer record says of its owner: feedback, country, presence, and whether phone,
 * documents and bank are proved. The three proofs go through `Proof`, which gives a yes or no the
 * same icon, colour and wording each time. Nothing is fetched here; what the record lacks is left
 * out or falls to the unproved side.
 */
import { View } from 'react-native';
import { isInReview } from '@/features/verification/isInReview';
import { translate } from '@/i18n';
import { IconWithText } from '@/ui/classic/IconWithText';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { releasesItself } from '../../offerKind';
import { ProfileFeedbacks } from '../../profile/ProfileFeedbacks';
import { wordsFor } from '../../profile/Status';
import { documentClass } from '../../profile/statusClass';
import type { OfferRecord } from '../../records';

/** What is known of the offer's owner. */
export function OfferPartner({ offer }: { offer: OfferRecord }) {
  // The default steps in when `user_infos` is absent, so the statuses below read as undefined
  // instead of throwing. It doesn't cover null.
  const { username, country_name, online_or_auto, user_infos: known = {} } = offer;
  const { feedback_summary: feedbacks } = known;
  // What goes on without its owner doesn't say whether they are here to answer.
  const presence = !releasesItself(offer) && translate(online_or_auto ? 'online' : 'offline');
  // `presence` is `false` for an offer that releases itself. `filter(Boolean)` drops it, as it
  // drops a missing country, so the dot stands only between two words that are both there.
  return (
    <View style={{ gap: 8 }} testID="offer-partner">
      <VText heading={2} bold>
        {translate('trader_about', { username })}
      </VText>
      {feedbacks && <ProfileFeedbacks {...feedbacks} />}
      <Facts>
        <Fact label={translate('trader_country')}>{[country_name, presence].filter(Boolean).join(' · ')}</Fact>
        <Proof label={translate('trader_phone')} isThere={known.phone_number_status === 'verified'} />
        <Proof
          label={translate('trader_documents')}
          isThere={documentClass(known.doc_status) === 'success'}
          yes={wordsFor(known.doc_status)}
        />
        <Proof
          label={translate('trader_bank')}
          // Also while it is being checked, but not once it was refused. Who hasn't proved theirs can still be paid there.
          isThere={known.bank_verification_status === 'verified' || isInReview(known.bank_verification_status)}
          yes={translate('trader_bank_known')}
        />
      </Facts>
    </View>
  );
}
OfferPartner.displayName = 'OfferPartner';

interface ProofProps {
  label: string;
  isThere: boolean;
  yes?: string;
}

/**
 * The default for `yes` is worked out at each call, so it is translated when drawn and not when
 * the module loads. It also applies when a caller passes undefined. Without the proof `yes` is not
 * used at all.
 */
const Proof = ({ label, isThere, yes = translate('trader_verified') }: ProofProps) => (
  <Fact label={label}>
    <IconWithText icon={isThere ? 'check' : 'minus'} iconProps={{ color: isThere ? 'green500' : 'text500' }}>
      <VText bold color={isThere ? 'green600' : 'text500'}>
        {isThere ? yes : translate('trader_not_verified')}
      </VText>
    </IconWithText>
  </Fact>
);
