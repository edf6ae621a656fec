import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { InvestmentGroup, InvestmentPage, InvestmentRecord } from './records';

const type = (name: string) => `vantorix/invest/investments/${name}`;

type Ref = { ref: string };

/** One investment, for its own page. */
export const loadInvestment = action<Ref>(type('LOAD_INVESTMENT'));
export const loadInvestmentSuccess = action<InvestmentRecord>(type('LOAD_INVESTMENT_SUCCESS'));
export const loadInvestmentError = action<ApiError>(type('LOAD_INVESTMENT_ERROR'));

/** An investment stands differently: the exchange said so, or the price has moved. */
export const updateInvestments = action<InvestmentRecord>(type('UPDATE_INVESTMENTS'));
export const subscribeInvestmentChanges = action(type('SUBSCRIBE_INVESTMENT_CHANGES'));
export const unsubscribeInvestmentChanges = action(type('UNSUBSCRIBE_INVESTMENT_CHANGES'));

/** Sells the coins. */
export const stopInvestment = action<Ref>(type('STOP_INVESTMENT'));
export const stopInvestmentSuccess = action<InvestmentRecord>(type('STOP_INVESTMENT_SUCCESS'));
/** Gives up one that still waits for money. */
export const abortInvestment = action<Ref>(type('ABORT_INVESTMENT'));
export const abortInvestmentSuccess = action<InvestmentRecord>(type('ABORT_INVESTMENT_SUCCESS'));
/** It is neither closed nor given up: the server refused. */
export const investmentCommandError = action<Ref>(type('COMMAND_ERROR'));

export const loadInvestments = action<{ status: InvestmentGroup; page?: number }>(type('LOAD_INVESTMENTS'));
export const loadInvestmentsSuccess = action<InvestmentPage>(type('LOAD_INVESTMENTS_SUCCESS'));
export const loadInvestmentsError = action<ApiError>(type('LOAD_INVESTMENTS_ERROR'));
/** Reads one of the list again. */
export const fetchInvestment = action<Ref>(type('FETCH_INVESTMENT'));

/** Asks for a list as a file by mail. */
export const requestDownloadInvestments = action<InvestmentGroup>(type('REQUEST_DOWNLOAD_INVESTMENTS'));
export const requestDownloadInvestmentsSuccess = action<InvestmentGroup>(type('REQUEST_DOWNLOAD_INVESTMENTS_SUCCESS'));
export const hideDownloadNotice = action(type('HIDE_DOWNLOAD_NOTICE'));
