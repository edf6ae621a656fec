/** Choosing a coin out of a list that can be searched. */
export { CoinItem } from './CoinItem';
export { CoinSelectionDialogContainer } from './CoinSelectionDialogContainer';
export { CoinSelectionPopup } from './CoinSelectionPopup';
