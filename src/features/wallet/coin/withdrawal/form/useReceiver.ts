import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useDebounce } from '@/core/hooks';
import { usernameRegex } from '@/core/session/access';
import { checkReceiverExisted } from '../actions';
import { withdrawalCreate } from '../slice';

/** After so many ms without another letter a name is looked up. */
const PAUSE = 500;

/** Who has the typed username: nobody when it is null; absent while that is not known. */
export function useReceiver(typed = ''): string | null | undefined {
  const dispatch = useDispatch();
  const { receiverCheck } = useSelector(withdrawalCreate.select);
  const [asked, setAsked] = useState('');
  const debouncedCheckReceiverExisted = useDebounce((receiverUsername: string) => {
    if (!usernameRegex.test(receiverUsername)) return;
    setAsked(receiverUsername);
    dispatch(checkReceiverExisted({ receiverUsername }));
  }, PAUSE);
  useEffect(() => debouncedCheckReceiverExisted(typed), [typed, debouncedCheckReceiverExisted]);
  const isCurrent = typed !== '' && asked === typed;
  return isCurrent && receiverCheck && 'username' in receiverCheck ? receiverCheck.username : undefined;
}
