import { host } from '@/platform/host';
import { DesktopAppLaunchView } from './DesktopAppLaunchView';
import { RequestLogin } from './RequestLogin';

/** Where Google sends the user of the desktop app: first to the browser, and from there into the app. */
export const GoogleOauthCallbackView = () => (host.DESKTOP_APP ? <RequestLogin /> : <DesktopAppLaunchView />);
