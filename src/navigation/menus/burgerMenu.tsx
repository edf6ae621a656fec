import type { ComponentType } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { action, defineSlice } from '@/core/store';

interface MenuState {
  isOpen: boolean;
}

export const toggleBurgerMenu = action<MenuState>('vantorix/Shared/burger-menu/TOGGLE_BURGER_MENU');

export const burgerMenuSlice = defineSlice({
  key: 'burgerMenu',
  initial: { isOpen: false },
  on: on => {
    on(toggleBurgerMenu, (_, { isOpen }) => ({ isOpen }));
  },
});

interface MenuProps {
  isOpen?: boolean;
  /** The menu was opened or closed by its own means. */
  onStateChange?: (state: MenuState) => void;
}

/** Lets a menu open and close with the state that the rest of the page knows. */
export function burgerMenuDecorator<Props extends MenuProps>(Menu: ComponentType<Props>) {
  return function BurgerMenu(props: Props) {
    const dispatch = useDispatch();
    const { isOpen } = useSelector(burgerMenuSlice.select);
    const onStateChange = (next: MenuState) => {
      if (next.isOpen !== isOpen) dispatch(toggleBurgerMenu({ isOpen: next.isOpen }));
      props.onStateChange?.(next);
    };
    return <Menu isOpen={isOpen} {...props} onStateChange={onStateChange} />;
  };
}
