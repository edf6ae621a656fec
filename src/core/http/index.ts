/** Requests to the exchange's servers. */
export { ApiError } from './ApiError';
export { getApiAddress, segment, setApiAddress, withQuery } from './address';
export { askUntilAnswered, mayHaveBeenDone } from './askUntilAnswered';
export type { Callback } from './callback';
export { answersMayBeOld } from './changes';
export { failureOf } from './failureOf';
export { followsPayment } from './followsPayment';
export { getMobileInfoApiHeaders } from './headers';
export { askEarly, deleteRequest, get, post, putRequest, upload } from './http';
export { line } from './line';
export { newRequestKey, outcomeOf, postOnce, putOnce } from './postOnce';
export { proof } from './proof';
