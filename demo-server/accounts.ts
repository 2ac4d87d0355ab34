/*
 * Holds the people the demo server knows and turns an account into a bearer token and back. A
 * token is just the prefix and the id, as in demo-token-1, so its owner is found by building the
 * token of one account after another and comparing.
 */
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

/** Those who gave an address have a password, too. */
export const createAccount = (
  id: number,
  mobile: string,
  firstName = '',
  lastName = '',
  email = '',
): Account => ({ id, mobile, firstName, lastName, email, password: email && 'Sorvenda1' });

export const accounts = remember(() => [
  createAccount(1, '09121234567', 'سارا', 'احمدی', 'sara@example.com'),
  createAccount(2, '09120000001'),
  createAccount(3, '09120000002', 'رضا', 'کریمی', 'reza@example.com'),
  createAccount(4, '09120000003', 'مینا', 'رستمی', 'mina@example.com'),
  createAccount(5, '09120000004', 'کیان', 'نوری', 'kian@example.com'),
]);

/** Whoever an order, a certificate or a question belongs to. */
export function accountWith(id: number): Account {
  const account = findById(accounts.value, id);
  if (!account) throw new Error(`No account ${id}`);
  return account;
}

const TOKEN_PREFIX = 'demo-token-';

export const tokenOf = (account: Account) => `${TOKEN_PREFIX}${account.id}`;

/**
 * An empty or unknown token matches nobody and gives null, which a call sees as a guest.
 */
export const accountOfToken = (token: string) =>
  accounts.value.find((account) => tokenOf(account) === token) ?? null;
