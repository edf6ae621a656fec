/*
 * Reads from the address which app wants access, looks that app up, and sends the user's consent
 * as authorizeApp. Without a complete request nothing is looked up and no button appears. The
 * consent alone opens nothing yet: access begins once the user has confirmed it.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { useLoad } from '@/navigation/location/useLoad';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { WayOut } from '@/ui/kit/WayOut';
import { Loaded } from '@/ui/shared/states/Loaded';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { type AccessRequest, authorizeApp } from './actions';
import { askingApp } from './askingApp';
import { RequestFacts } from './RequestFacts';
import { readRequest } from './readRequest';
import { appAuthorize } from './slice';

/** Asks the user whether another app may use their account. */
export function AppAuthorize({ match }: Pick<PageProps, 'match'>) {
  const request = readRequest(match.params);
  return (
    <ContainerCompact testID="app-authorize">
      <PageHead title={translate('app_authorization_account_access')} />
      <Card style={{ gap: 16 }}>
        {request ? <Asked {...request} /> : <LoadFailed message={translate('app_authorize_incomplete')} />}
      </Card>
    </ContainerCompact>
  );
}

/** Nothing can be allowed to an app that the exchange doesn't know, or that would send the user to another's address. */
function Asked(request: AccessRequest) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  // True while the consent is under way: one button shows it and the other is disabled, so that
  // nobody refuses what is already being sent.
  const { sending } = useSelector(appAuthorize.select);
  // The address goes along with the name because the two have to fit each other. It is the one
  // that RequestFacts shows as the way back, and is undefined if the app gave none. Title, facts
  // and buttons are drawn from the answer, so there is nothing to allow before it has come.
  const known = useLoad(askingApp, { app_name: request.appName, redirect_uri: request.redirectUrl });
  return (
    <Loaded {...known} rows={3}>
      {({ app_name, site }) => (
        <>
          <VText type="h6" heading={2}>
            {translate('app_authorize_title', { app: app_name })}
          </VText>
          <VText>{translate('app_authorize_text')}</VText>
          <RequestFacts {...request} site={site} />
          <VText color="text600">{translate('money_stops_then')}</VText>
          <Button
            fullWidth
            title={translate('app_authorize_allow')}
            loading={sending}
            onPress={() => dispatch(authorizeApp(request))}
          />
          <WayOut
            title={translate('app_authorize_refuse')}
            disabled={sending}
            onPress={() => stateGo({ type: 'root.landing' })}
          />
        </>
      )}
    </Loaded>
  );
}
