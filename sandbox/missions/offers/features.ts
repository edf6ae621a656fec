/*
 * Turns mission offers on in the settings, allows linh and chidi to create and edit them, and
 * lists the features behind them, with publicOffers, which fills the book, ahead of ownOffers and
 * applications.
 */
import type { SandboxFeature } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { applications } from './applications';
import { ownOffers } from './ownOffers';
import { proof } from './proof';
import { publicOffers } from './publicOffers';

const published: SandboxFeature = sandbox => {
  serverSettings(sandbox).bring({ mission_offers_feature_enabled: true });
  for (const requester of ['linh', 'chidi'])
    Object.assign(sandbox.users.named(requester).record, {
      mission_offer_create_enabled: true,
      mission_offer_edit_enabled: true,
    });
};

export const offers = [published, proof, publicOffers, ownOffers, applications];
