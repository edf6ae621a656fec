import { useWindowDimensions } from 'react-native';

/** In px: in narrower windows the bar has room for smaller words only. */
const widthReduceTextSize = 1250;

export const useEntrySize = () => (useWindowDimensions().width < widthReduceTextSize ? 13 : 14);
