import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { Mission } from '../../records';
import { useMissionCommand } from '../useMissionCommand';
import { mayHandIn } from './mayHandIn';

/** The proof is in the messages: now the other one shall look at it. */
export function TaskerCommands({ mission }: { mission: Mission }) {
  const { send, loading } = useMissionCommand(mission, 'review');
  if (!mayHandIn(mission.status)) return null;
  return <Button title={translate('mission_request_review')} loading={loading} onPress={() => send()} />;
}
