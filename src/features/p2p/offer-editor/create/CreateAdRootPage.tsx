/*
 * Decides what somebody who wants to write an offer gets to see: a document check, a notice that
 * they are barred, or one of two forms. The user's standing is looked at before the form is
 * chosen, and again whenever the user's record changes, so a block that is lifted brings the form
 * without a reload. The forms and the check are fetched when they are first shown.
 */
import { useCurrentUser } from '@/core/session';
import { isBarred } from '@/features/verification/isBarred';
import { isRefusedForGood } from '@/features/verification/isRefusedForGood';
import { translate } from '@/i18n';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { later } from '@/ui/shared/later';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useHasSteps } from '../useHasSteps';
import { useWantedOffer } from '../useWantedOffer';

/**
 * One element serves as the placeholder for all three parts that are fetched late.
 */
const waiting = <Skeleton rows={6} rowHeight={72} />;
const CreateAdvertisement = later(
  async () => (await import('../classic/CreateAdvertisement')).CreateAdvertisement,
  waiting,
);
const NewAd = later(async () => (await import('../stepper')).NewAd, waiting);
const OwnerCheck = later(async () => (await import('../OwnerCheck')).OwnerCheck, waiting);

/** Writes a new offer, in three steps or on one page. Whoever can't publish one hears it before they write. */
export function CreateAdRootPage() {
  // Both hooks stand above the early returns, since React needs the same hooks in the same order
  // on each render.
  const hasSteps = useHasSteps(useWantedOffer().coin);
  const user = useCurrentUser();
  // Asked first: whoever is both refused for good and barred sees the document check, not the
  // short notice.
  if (isRefusedForGood(user)) return <OwnerCheck missing="documents" />;
  if (isBarred(user))
    return (
      <ContainerCompact>
        <Card style={{ marginTop: 12 }}>
          <EmptyBox title={translate('offer_user_barred')} />
        </Card>
      </ContainerCompact>
    );
  return hasSteps ? <NewAd /> : <CreateAdvertisement />;
}
