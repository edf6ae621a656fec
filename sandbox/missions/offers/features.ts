import type { SandboxFeature } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { ownOffers } from './ownOffers';
import { publicOffers } from './publicOffers';

const published: SandboxFeature = sandbox => {
  serverSettings(sandbox).bring({ mission_offers_feature_enabled: true });
  for (const requester of ['linh', 'chidi'])
    Object.assign(sandbox.users.named(requester).record, {
      mission_offer_create_enabled: true,
      mission_offer_edit_enabled: true,
    });
};

export const offers = [published, publicOffers, ownOffers];
