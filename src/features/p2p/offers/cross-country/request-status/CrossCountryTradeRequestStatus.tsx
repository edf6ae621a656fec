/*
 * Shows the user's request for the current country and keeps it up to date while the page is
 * mounted. Mounting subscribes to changes and loads the request. The routine puts both answers and
 * socket updates into one slice, from which the page draws its state. The button at the end
 * follows from the status: approved leads to the offers, rejected back to the form, and pending
 * has none.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getCurrentCoin } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import {
  loadCrossCountryTradeRequest,
  subscribeCrossCountryTradeRequestChanges,
  unsubscribeCrossCountryTradeRequestChanges,
} from '../actions';
import { RequestPage } from '../RequestPage';
import { useCountryName } from '../useCountryName';
import { RequestFacts } from './RequestFacts';
import { crossCountryTradeRequest } from './slice';

/** Tells how the user's request for this country stands, for as long as the page is open. */
export function CrossCountryTradeRequestStatus() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { request, error } = useSelector(crossCountryTradeRequest.select);
  const here = useServerEnv('current_country', '');
  // Falls back to the open market until a request is there, so the title has a country from the
  // start.
  const country = useCountryName(request?.country_code ?? here);

  const load = () => void dispatch(loadCrossCountryTradeRequest());
  // Listening starts before loading, so that a decision made while the answer is on its way can
  // still be heard. Without the cleanup the listener would live on until logout.
  useEffect(() => {
    dispatch(subscribeCrossCountryTradeRequestChanges());
    load();
    return () => void dispatch(unsubscribeCrossCountryTradeRequestChanges());
  }, [dispatch]);
  useMissedMessages(load);

  const askForIt = () => stateGo({ type: 'root.createCrossCountryTradeRequest' });
  const seeOffers = () => stateGo({ type: 'root.landing', payload: { mode: getCurrentCoin() } });
  const nextSteps = {
    pending: undefined,
    approved: <Button fullWidth title={translate('trade_choose_offer')} onPress={seeOffers} />,
    rejected: <Button fullWidth title={translate('cross_country_request_again')} onPress={askForIt} />,
  };
  // Null and undefined differ here: null means the server knows of no request and offers the form,
  // while undefined means nothing is known, which shows the failure or the placeholder rows. A
  // failed reload also drops the earlier request, so the failure replaces the facts.
  return (
    <RequestPage
      testID="cross-country-trade-request-status"
      title={translate('cross_country_request_title', { country })}
      nextStep={request && nextSteps[request.status]}
    >
      {request && <RequestFacts request={request} />}
      {request === null && (
        <EmptyBox
          title={translate('cross_country_request_none', { country })}
          btnTitle={translate('cross_country_request_ask')}
          onPress={askForIt}
        />
      )}
      {request === undefined &&
        (error ? (
          <LoadFailed message={translate('cross_country_request_not_loaded')} onReload={load} />
        ) : (
          <Skeleton rows={4} rowHeight={44} />
        ))}
    </RequestPage>
  );
}
