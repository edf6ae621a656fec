/** Questions and answers that the operator keeps for a page. */
export { FrequentlyAskedQuestion } from './FrequentlyAskedQuestion';
export { frequentlyAskedQuestionsFeature } from './feature';
