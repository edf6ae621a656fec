import { CoinSelectionDialogContainer } from './CoinSelectionDialogContainer';
import { useMirvaloCoins } from './useMirvaloCoins';

interface Props {
  isOpened: boolean;
  closeModal(): void;
  coinsToSwap: string[];
  handleCoinSelect(coin: string): void;
}

/** The list as the swap form shows it: with its kinds of coins, and those that the sister product has. */
export function CoinSelectionPopup({ isOpened, closeModal, coinsToSwap, handleCoinSelect }: Props) {
  const { mirvaloOptions, openMirvalo } = useMirvaloCoins(isOpened, coinsToSwap);
  return (
    <CoinSelectionDialogContainer
      {...{ coinsToSwap, mirvaloOptions }}
      testID="swap-coins"
      showCoinType
      coinSelectDialogOpened={isOpened}
      handleModalClose={closeModal}
      handleCoinSelect={(coin, isMirvalo) => (isMirvalo ? openMirvalo() : handleCoinSelect(coin))}
    />
  );
}
