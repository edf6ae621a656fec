import { isNativeApp } from '@/platform/target';
import { later } from '@/ui/shared/later';
import { NotSupported } from './NotSupported';

// The website shows no camera and loads nothing of it.
const PhoneFlow = later(async () => (await import('./PhoneFlow')).PhoneFlow);

/** Proving who one is with the app's own camera. */
export const EkycFlowView = () => (isNativeApp ? <PhoneFlow /> : <NotSupported />);
