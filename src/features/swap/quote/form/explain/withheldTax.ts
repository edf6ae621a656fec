import { useSelector } from 'react-redux';
import { type TaxedSwap, useAfterTaxIn, useIsTaxedIn } from '../../tax';
import { selectSwapFormCountry } from '../state/selectors';

/** Whether India keeps a part of what the coin is given away for. */
export const useIsTaxed = (sourceCoin: string | null) => useIsTaxedIn(useSelector(selectSwapFormCountry), sourceCoin);

/** What the swap of the form brings into the wallet, and what is kept of it as tax. */
export const useAfterTax = (swap: TaxedSwap) => useAfterTaxIn(useSelector(selectSwapFormCountry), swap);
