import { useSelector } from 'react-redux';
import { selectAboutUsV2Enabled } from '@/core/env';
import { useStateGo } from '@/core/location';
import { isWeb } from '@/platform/target';
import { VantorixInMediaView } from './VantorixInMediaView';

export function VantorixInMediaContainer() {
  const stateGo = useStateGo();
  // On phones the press page is empty until the country has its newer form.
  const canRead = useSelector(selectAboutUsV2Enabled) || isWeb;
  return canRead ? <VantorixInMediaView gotoAboutPress={() => void stateGo({ type: 'root.press' })} /> : null;
}
