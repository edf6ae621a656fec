/*
 * Lists the features of this folder in one array, so that whoever uses them needs a single import.
 */
import { chatRequests } from './chatRequests';
import { devices } from './devices';
import { forms } from './forms';
import { helpCentre } from './helpCentre';
import { outsideSites } from './outsideSites';
import { pictures } from './pictures';
import { support } from './support';
import { uploads } from './uploads';

export const services = [devices, support, chatRequests, forms, pictures, uploads, outsideSites, helpCentre];
