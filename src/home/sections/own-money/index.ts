export { OwnMoney } from './OwnMoney';
