import type { SandboxFeature } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';

/** The switch itself stays off: where it is on, the market's pages lead to this one. */
export const expressSettings: SandboxFeature = sandbox =>
  serverSettings(sandbox).bring({
    // In US dollars, by how far somebody's documents are.
    express_trade_quotas: {
      empty: { daily: '1000', monthly: '5000' },
      uploading: { daily: '1000', monthly: '5000' },
      rejected: { daily: '1000', monthly: '5000' },
      awaiting_review: { daily: '2000', monthly: '10000' },
      temporarily_verified: { daily: '5000', monthly: '25000' },
      verified: { daily: '20000', monthly: '200000' },
    },
  });
