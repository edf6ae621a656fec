import { CoinSelectionDialogContainer } from './CoinSelectionDialogContainer';

interface Props {
  isOpened: boolean;
  closeModal(): void;
  coinsToSwap: string[];
  handleCoinSelect(coin: string): void;
}

/** The list as the swap form shows it: with its kinds of coins. */
export const CoinSelectionPopup = ({ isOpened, closeModal, ...coins }: Props) => (
  <CoinSelectionDialogContainer
    {...coins}
    testID="swap-coins"
    showCoinType
    coinSelectDialogOpened={isOpened}
    handleModalClose={closeModal}
  />
);
