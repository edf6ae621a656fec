import { crossCountry } from './account/crossCountry';
import { login } from './account/login';
import { notifications } from './account/notifications';
import { session } from './account/session';
import { games } from './campaigns/games';
import { explanations } from './company/explanations';
import { partnerNetwork } from './company/partnerNetwork';
import { faults } from './core/faults';
import { demoAccounts } from './core/people';
import type { SandboxFeature } from './core/sandbox';
import { environment } from './environment';
import { marketData } from './market';
import { banks } from './p2p/banks';
import { p2pOffers } from './p2p/offers';
import { trades } from './p2p/trades';
import { devices } from './services/devices';
import { forms } from './services/forms';
import { outsideSites } from './services/outsideSites';
import { pictures } from './services/pictures';
import { support } from './services/support';
import { uploads } from './services/uploads';
import { wallet } from './wallet';
import { deposits } from './wallet/deposits';

/** Every area of the exchange that is played here. Faults come first: they stand before all requests. */
export const features: SandboxFeature[] = [
  faults,
  demoAccounts,
  environment,
  marketData,
  session,
  login,
  notifications,
  devices,
  p2pOffers,
  trades,
  banks,
  deposits,
  crossCountry,
  wallet,
  support,
  outsideSites,
  partnerNetwork,
  forms,
  games,
  pictures,
  explanations,
  uploads,
];
