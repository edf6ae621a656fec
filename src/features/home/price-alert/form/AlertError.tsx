/*
 * Reads the reason from the store and shows it as a warning above the rate, or draws nothing while
 * there is none.
 */
import { useSelector } from 'react-redux';
import { Alert } from '@/ui/classic/Alert';
import { Message } from '@/ui/classic/Message';
import { selectNewPriceAlertError } from '../slice';

/** Why the last alert could not be made. */
export function AlertError() {
  const error = useSelector(selectNewPriceAlertError);
  return (
    error !== '' && (
      <Alert variant="warning">
        <Message type="danger" message={error} />
      </Alert>
    )
  );
}
