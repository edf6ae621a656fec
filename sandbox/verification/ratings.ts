import { type SandboxFeature, signedIn } from '../core/sandbox';

/** What people say about parts of the exchange: `kyc`, `liveness_detection` … Nobody answers. */
export const ratings: SandboxFeature = ({ api }) => {
  api.post('/api/v1/customer_ratings/:about', async request => {
    signedIn(request);
    return {};
  });
};
