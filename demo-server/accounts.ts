import { findById } from './findById';
import { remember } from './state';

export interface Account {
  id: number;
  mobile: string;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
}

const createAccounts = (): Account[] => [
  {
    id: 1,
    mobile: '09121234567',
    email: 'sara@example.com',
    password: 'Sorvenda1',
    firstName: 'سارا',
    lastName: 'احمدی',
  },
  { id: 2, mobile: '09120000001', email: '', password: '', firstName: '', lastName: '' },
  {
    id: 3,
    mobile: '09120000002',
    email: 'reza@example.com',
    password: 'Sorvenda1',
    firstName: 'رضا',
    lastName: 'کریمی',
  },
  {
    id: 4,
    mobile: '09120000003',
    email: 'mina@example.com',
    password: 'Sorvenda1',
    firstName: 'مینا',
    lastName: 'رستمی',
  },
  {
    id: 5,
    mobile: '09120000004',
    email: 'kian@example.com',
    password: 'Sorvenda1',
    firstName: 'کیان',
    lastName: 'نوری',
  },
];

export const accounts = remember(createAccounts);

/** Whoever an order, a certificate or a question belongs to. */
export function accountWith(id: number): Account {
  const account = findById(accounts.value, id);
  if (!account) throw new Error(`No account ${id}`);
  return account;
}

const TOKEN_PREFIX = 'demo-token-';

export const tokenOf = (account: Account) => `${TOKEN_PREFIX}${account.id}`;

export const accountOfToken = (token: string) =>
  accounts.value.find((account) => tokenOf(account) === token) ?? null;
