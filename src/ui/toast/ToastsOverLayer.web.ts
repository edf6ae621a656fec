/** In a browser the notices of the page lie over everything already. */
export const ToastsOverLayer = () => null;
