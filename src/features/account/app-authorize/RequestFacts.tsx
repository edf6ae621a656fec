import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { AccessRequest } from './actions';

/** Of "https://shop.example/done" the site, of an app's own "shop://done" its scheme. */
function placeOf(address: string) {
  const { protocol, host } = new URL(address);
  return protocol === 'https:' ? host : protocol.slice(0, -1);
}

/** What tells the user whether it is the app that they think it is. */
export function RequestFacts({ appUserRef, redirectUrl, site }: AccessRequest & { site: string }) {
  return (
    <Facts>
      <Fact label={translate('app_authorize_site')}>{site}</Fact>
      {appUserRef && <Fact label={translate('app_authorize_user')}>{appUserRef}</Fact>}
      {redirectUrl && <Fact label={translate('app_authorize_back')}>{placeOf(redirectUrl)}</Fact>}
    </Facts>
  );
}
