import { useRoute } from '@react-navigation/native';
import { ScreenName } from '../names';

/** Whether the screen around is the home screen, whose header has a look of its own. */
export const useIsOnHomeScreen = () => useRoute().name === ScreenName.HOME_SCREEN;
