import { useWindowDimensions } from 'react-native';
import { translate } from '@/i18n';
import { VScrollView } from '@/ui/classic/VScrollView';
import { useLgScreen } from '@/ui/kit/config/screens';
import { type PolicyPage, policyOf } from './pages';

const HEIGHT = 340;
/** What stands above and below the text on a phone. */
const AROUND = 380;

const heightOn = (windowHeight: number) => (windowHeight - AROUND > 60 ? windowHeight - AROUND : HEIGHT);

/** The document itself, in a box that scrolls: what is agreed to stays in reach. */
export function PolicyContent({ page }: { page: PolicyPage }) {
  const { height } = useWindowDimensions();
  const wide = useLgScreen();
  return <VScrollView height={wide ? HEIGHT : heightOn(height)}>{translate(policyOf(page).text)}</VScrollView>;
}
