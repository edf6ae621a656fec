/*
 * Lists the features for shop owners; shopping has no routes and only starts the customers by
 * asking for their service.
 */
import type { SandboxFeature } from '../../core/sandbox';
import { customers } from './customers';
import { explanations } from './explanations';
import { products } from './products';
import { profile } from './profile';
import { receivedCharges } from './receivedCharges';

const shopping: SandboxFeature = sandbox => void customers(sandbox);

export const owner = [explanations, products, profile, receivedCharges, shopping];
