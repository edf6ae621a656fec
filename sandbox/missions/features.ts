/*
 * Joins the features of offers, missions at work and careers into one list.
 */
import { atWork } from './at-work/features';
import { jobs } from './careers/jobs';
import { offers } from './offers/features';

export const missions = [...offers, ...atWork, jobs];
