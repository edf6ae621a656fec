import { getUniqueId } from '@/platform/device';
import { host } from '@/platform/host';
import { isNativeApp } from '@/platform/target';

/** Tells browsers apart when somebody signs in. A phone is known by the headers of its requests. */
export const getFpVisitorId = async () => (isNativeApp ? undefined : getUniqueId());

/** Names this installation, where the page or shell around the app has given it a name. */
export const getDeviceIdentifier = () => host.DEVICE_IDENTIFIER || undefined;
