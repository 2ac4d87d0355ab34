/** The server's notice of the newest build. */
export interface AppUpdateInfo {
  /** MAJOR × 10⁷ + MINOR × 10³ + PATCH. */
  target_version?: number;
  /** In a text, "0" is no. */
  force?: boolean | string;
  /** How often to offer it; any other text means once a day. */
  frequency?: 'every-open' | 'once' | (string & {});
  /** Tells notices apart. */
  nonce?: string;
  text?: string;
  /** Downloads the build without a store. */
  target_version_link?: string;
}
