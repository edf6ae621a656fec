/** In a browser a press target also knows whether the pointer is over it and whether it has the focus. */
export interface PressState {
  pressed: boolean;
  hovered?: boolean;
  focused?: boolean;
}

export const isHovered = ({ hovered }: PressState) => hovered === true;

/** Under the pointer or under a finger. */
export const isTouched = ({ pressed, hovered }: PressState) => pressed || hovered === true;
