import { later } from '../later';

/** Asks whoever pays whether they are ready. Few are asked: everybody else does without the code of forms. */
export const RemittanceReadinessConfirmation = later(async () => (await import('./ReadinessForm')).ReadinessForm);
