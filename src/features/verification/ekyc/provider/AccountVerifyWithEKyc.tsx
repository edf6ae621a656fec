import { withBannedWarningPage } from '../../documents/wizard';
import { withShareKycResult } from '../../share-kyc';
import { withAuthVersionApp } from '../../version-gate';
import type { EkycProps } from '../records';
import { EkycMethodView } from './EkycMethodView';

const Page = withBannedWarningPage(withShareKycResult(withAuthVersionApp<EkycProps>(EkycMethodView)));

/** Where somebody proves who they are to a provider or with the app's own camera. */
export const AccountVerifyWithEKyc = (props: EkycProps) => <Page {...props} action="verify_doc" />;
