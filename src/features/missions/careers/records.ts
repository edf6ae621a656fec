/** A position that is open at the operator's. */
export interface JobItem {
  id: number;
  /** Its name in the address of its page. */
  slug: string;
  job_title: string;
  /** All about it, in HTML. */
  job_detail: string;
  /** The same in a sentence. */
  description: string;
  /** "" and "null" mean none. */
  department?: string | null;
  /** An empty list means everywhere. A job without a list is offered nowhere. */
  country_codes?: string[];
  /** The key of a text, as the next one. */
  job_type?: string;
  working_arrangement?: string;
  salary_range?: string;
  /** Who reads the applications. Without an address nobody can apply here. */
  contact_email?: string;
}
