import { useSelector } from 'react-redux';
import { selectP2PExchangeEnabled } from '@/core/env';

/** Whether people buy from and sell to each other in the user's country. */
export const useP2PExchangeEnabled = () => useSelector(selectP2PExchangeEnabled);
