import { quickOrders } from './quickOrders';

export const swap = [quickOrders];
