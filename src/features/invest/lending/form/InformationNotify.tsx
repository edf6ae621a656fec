/*
 * Shows the last request from the form's store slice as an alert, with its kind, amount, status
 * text and a link to its details. It renders nothing until there is a request, and follows the
 * store from then on.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { beforeValue, translate } from '@/i18n';
import { RouteLink } from '@/navigation';
import { Alert } from '@/ui/classic/Alert';
import { VText } from '@/ui/kit/VText';
import { inCoin } from '../../coin-input';
import type { LendingStatus } from '../records';
import { kindText } from '../transactions/display';
import { lendingForm } from './slice';

/**
 * The satisfies clause makes a new LendingStatus without a colour a type error, while as const
 * keeps the exact variant names for Alert.
 */
const variants = {
  pending: 'info',
  processing: 'info',
  processed: 'success',
  cancelled: 'warning',
} as const satisfies {
  [Status in LendingStatus]: string;
};

/** What became of the request that was sent last: it moves on by itself. */
export function InformationNotify() {
  const { lastRequestData: request } = useSelector(lendingForm.select);
  if (!request) return null;
  const { ref, status, currency, amount, processed_amount } = request;
  // A processed request shows what was carried out, the other three states what was asked for.
  const shown = inCoin(status === 'processed' ? processed_amount : amount, currency);
  return (
    <Alert testID="lending-request-state" variant={variants[status]}>
      <View role="status">
        <VText bold>{`${beforeValue(kindText(request))}${shown}`}</VText>
        <VText>{translate(`lending_request_${status}`)}</VText>
        <RouteLink to={{ type: 'root.lending.transaction-detail', payload: { ref } }}>
          <VText color="primaryA" bold>
            {translate('lending_request_details')}
          </VText>
        </RouteLink>
      </View>
    </Alert>
  );
}
