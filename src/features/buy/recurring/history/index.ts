/** What a recurring buy has bought so far. */
export { buyingHistoryFeature } from './feature';
export { RecurringBuyHistoryList } from './RecurringBuyHistoryList';
