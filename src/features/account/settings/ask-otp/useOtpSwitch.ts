import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { askOtpSettingChanges } from './slice';

/**
 * A switch that needs a code. It follows the server's value; a press shows at once what is wanted and asks for the code.
 * Unless the server agrees, it falls back.
 */
export function useOtpSwitch(current: boolean) {
  const { confirmed } = useSelector(askOtpSettingChanges.select);
  const [wanted, setWanted] = useState<boolean>();
  const followServer = () => setWanted(undefined);
  useEffect(() => {
    if (confirmed) followServer();
  }, [confirmed]);
  return { value: wanted ?? current, isAsking: wanted !== undefined, flip: setWanted, cancel: followServer };
}
