/** Choosing a coin out of a list that can be searched. */
export { CoinSelectionDialogContainer } from './CoinSelectionDialogContainer';
export { CoinSelectionPopup } from './CoinSelectionPopup';
