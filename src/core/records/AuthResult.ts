/** A successful sign-in. */
export interface AuthResult {
  token: string;
  user: { id: number };
}
