import type { Amount } from '@/core/amounts';

export type MissionStatus = 'in_progress' | 'reviewing' | 'changes_requested' | 'completed' | 'cancelled';
export type ApplicationStatus = 'reviewing' | 'approved' | 'rejected';
export type MissionCategory = 'share' | 'post' | 'video' | 'view' | 'article' | 'experience';

/** What its owner writes. */
export interface MissionOfferFields {
  title: string;
  /** What each person gets who does it, in USDT. */
  price: Amount;
  /** Markdown, as are the requirements. */
  description: string;
  requirements: string;
  /** How many people are paid. */
  total_slots: number;
  work_submission_in_hour: number;
  /** None: it is offered everywhere. */
  country_codes: string[];
  /** Whoever wants to start has to send a file first, and be chosen. */
  application_required: boolean;
  /** Until then one can start. ISO 8601. */
  expired_at: string;
  category: MissionCategory;
}

/** The price is locked from the beginning: nobody changes it afterwards. */
export type MissionOfferChanges = Omit<MissionOfferFields, 'price' | 'total_slots'> & {
  id: number;
  new_total_slots: number;
};

/** A job that somebody pays for, once for each person who does it. */
export interface MissionOffer extends MissionOfferFields {
  id: number;
  coin_currency: string;
  expired: boolean;
  applications_count: number;
  wip_count: number;
  completed_count: number;
  /** Who offers it. */
  username: string;
  /** The reader's own, on the page of the offer. Lists are the same for everybody. */
  current_user_application: MissionOfferApplication | null;
  current_user_mission_id: number | null;
}

export interface MissionOfferApplication {
  id: number;
  /** Absent: nobody has decided yet. */
  status?: ApplicationStatus;
  username: string;
  attachment_url: string;
  /** Empty until the applicant has started. */
  last_mission_id: number | null;
}

/** What one person does for an offer, as it stood when they started. */
export interface Mission {
  id: number;
  status: MissionStatus;
  created_at_timestamp: number;
  mission_offer_id: number;
  title: string;
  price: Amount;
  coin_currency: string;
  /** Markdown. */
  requirements: string;
  tasker_username: string;
  requester_username: string;
  submission_deadline_timestamp: number;
  /** While the work is looked at: from then on it counts as accepted, and is paid. */
  review_deadline_timestamp?: number;
}
