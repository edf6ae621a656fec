/*
 * Tells the phone app the oldest version that may check documents, and lets the operator raise or
 * lower it.
 */
import type { AllowedVersions } from '@/features/verification/version-gate/actions';
import type { SandboxFeature } from '../core/sandbox';

/** How old the phone app may be for each feature. */
export const appVersions: SandboxFeature = ({ api, operator }) => {
  const oldest: AllowedVersions = { verify_doc: '1.0.0' };
  api.get('/api/v1/users/allow_app_version', async () => oldest);

  operator.add({
    name: 'oldest-app-version',
    group: 'Accounts',
    label: 'The oldest phone app that can check documents: 99.0.0 asks everybody to update',
    fields: { version: '99.0.0' },
    run({ version }) {
      // The address answers with this same object, so the next request already sees the change.
      oldest.verify_doc = version;
    },
  });
};
