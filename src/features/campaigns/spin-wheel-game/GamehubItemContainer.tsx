/*
 * Fills the game's screen with the bar alone, its back button tied to the phone's navigation.
 */
import { onPressBack } from '@/navigation/phone/onPressBack';
import { GameScreenContainer } from './GameScreenContainer';
import { NavBar } from './NavBar';

export const GamehubItemContainer = () => (
  <GameScreenContainer>
    <NavBar title="Demo Spin Wheel" onBack={onPressBack} />
  </GameScreenContainer>
);
