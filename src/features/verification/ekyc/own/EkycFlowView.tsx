import { isNativeApp } from '@/platform/target';
import { later } from '@/ui/shared/later';
import { ProviderRoad } from '../provider/ProviderRoad';
import { NotSupported } from './NotSupported';

// The website shows no camera and loads nothing of it.
const PhoneFlow = later(async () => (await import('./PhoneFlow')).PhoneFlow);

/** Proving who one is with the app's own camera. The website shows at least how far it has come on the phone. */
export const EkycFlowView = ({ isEmbedded }: { isEmbedded: boolean }) =>
  isNativeApp ? (
    <PhoneFlow />
  ) : (
    <ProviderRoad isEmbedded={isEmbedded}>
      <NotSupported />
    </ProviderRoad>
  );
