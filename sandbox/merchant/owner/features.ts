import { customers } from './customers';
import { explanations } from './explanations';
import { products } from './products';
import { profile } from './profile';
import { receivedCharges } from './receivedCharges';

export const owner = [explanations, products, profile, receivedCharges, customers];
