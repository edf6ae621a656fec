/*
 * Draws the error of the last new price alert from the store. An empty string means no error, and
 * then nothing is drawn.
 */
import { useSelector } from 'react-redux';
import { Alert } from '@/ui/components/Alert';
import { Message } from '@/ui/components/Message';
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
