export interface QuestionRecord {
  question: string;
  /** Written by the operator. */
  answer_html: string;
}

/** Whose questions they are: those of one page, in one language, perhaps for one country. */
export interface QuestionsOf {
  pageId: string;
  lang: string;
  countryCode?: string;
}
