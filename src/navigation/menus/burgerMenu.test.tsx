/*
 * Checks that a wrapped menu's own state change goes through the store, comes back to it as
 * isOpen, and still reaches the onStateChange of its owner.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderApp } from '@/testing/renderApp';
import { burgerMenuDecorator, burgerMenuSlice } from '.';

test('a menu that was opened by its own means is open for the whole page, and its owner hears of it', () => {
  const heard = jest.fn();
  const Menu = burgerMenuDecorator<{
    isOpen?: boolean;
    onStateChange?: (state: { isOpen: boolean }) => void;
  }>(({ isOpen, onStateChange }) => (
    <Text onPress={() => onStateChange?.({ isOpen: true })}>{isOpen ? 'Open' : 'Closed'}</Text>
  ));
  renderApp(<Menu onStateChange={heard} />, { slices: [burgerMenuSlice] });
  // No isOpen is passed in, so "Closed" comes from the slice's initial state. A passed isOpen
  // would override the store's.
  fireEvent.press(screen.getByText('Closed'));
  expect(screen.getByText('Open')).toBeOnTheScreen();
  expect(heard).toHaveBeenCalledWith({ isOpen: true });
});
