import { customers } from './customers';
import { products } from './products';
import { profile } from './profile';
import { receivedCharges } from './receivedCharges';

export const owner = [products, profile, receivedCharges, customers];
