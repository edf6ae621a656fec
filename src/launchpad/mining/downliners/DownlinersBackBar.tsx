/*
 * A back button with a fixed target: it goes to `chainCoinPage`, wherever the user came from.
 */
import { useStateGo } from '@/core/app-state';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { chainCoinPage } from '../chainCoinPage';

export function DownlinersBackBar() {
  const stateGo = useStateGo();
  return <HeaderBackButton onPress={() => stateGo(chainCoinPage)} />;
}
