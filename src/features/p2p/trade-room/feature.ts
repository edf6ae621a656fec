import { type Feature, untilLogout } from '@/core/store';
import { tradeCreateSlice } from '../opening/page/feature';
import { watchSubmitDocument } from './document-upload/routine';
import { uploadDocumentWithPreview } from './document-upload/slice';
import { openTradesSlice } from './open-trades/slice';
import { watchTrade } from './routines/watchTrade';
import { tradeFeedbackSlice, tradeFunctionsSlice, tradeMessagesSlice, tradeReportSlice, tradeSlice } from './state';

/** Whatever shows a trade, lists trades or opens one brings this to the store. */
export const tradeFeature: Feature = {
  slices: [
    tradeSlice,
    openTradesSlice,
    tradeFunctionsSlice,
    tradeMessagesSlice,
    tradeFeedbackSlice,
    tradeReportSlice,
    tradeCreateSlice,
    uploadDocumentWithPreview,
  ],
  routines: { watchTrade: untilLogout(watchTrade), watchSubmitDocument: untilLogout(watchSubmitDocument) },
};
