/** Why a call brought nothing: its error, or the reply that refused or was empty. */
export interface Failure {
  message?: string;
  /** No reply came. */
  request?: boolean;
}
