import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

/** A button that a text speaks of, in the button's own words. Its key stands in the same area or in the first words. */
export const ButtonName = ({ of: key }: { of: string }) => <VText bold>{translate(key)}</VText>;
