/*
 * A back button that goes to the coin's page by route, whatever page was open before.
 */
import { useStateGo } from '@/core/location';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { chainCoinPage } from '../chainCoinPage';

export function DownlinersBackBar() {
  const stateGo = useStateGo();
  return <HeaderBackButton onPress={() => stateGo(chainCoinPage)} />;
}
