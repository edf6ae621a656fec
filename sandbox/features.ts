import { banks } from './banks';
import type { SandboxFeature } from './core/sandbox';
import { crossCountry } from './cross-country';
import { demoAccounts } from './demo-accounts';
import { deposits } from './deposits';
import { devices } from './devices';
import { environment } from './environment';
import { explanations } from './explanations';
import { faults } from './faults';
import { forms } from './forms';
import { games } from './games';
import { login } from './login';
import { marketData } from './market';
import { notifications } from './notifications';
import { outsideSites } from './outside-sites';
import { p2pOffers } from './p2p-offers';
import { partnerNetwork } from './partner-network';
import { pictures } from './pictures';
import { session } from './session';
import { support } from './support';
import { trades } from './trades';
import { uploads } from './uploads';
import { wallet } from './wallet';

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
