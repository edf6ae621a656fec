/** Networks by which a coin can travel: what they are called, which are open, and which one an address belongs to. */
export { detectCoinLayer, detectPossibleCoinLayers, layersOf } from './detect';
export {
  chainAndLayerName,
  closedForAddress,
  closedForDeposit,
  closedForWithdrawal,
  detectCoinChainAndLayer,
  type NetworkOption,
  useGetChainAndLayerName,
  useGetChainNameAbbr,
  useGetNetworkOptions,
} from './names';
export { isAddressClosed, isCoinRestricted, isOpenForDeposit } from './restrictions';
export { SwitchCoinLayerView } from './SwitchCoinLayerView';
export { WholeAddress } from './WholeAddress';
