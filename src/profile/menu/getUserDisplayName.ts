/*
 * Joins a user's full name and mobile number into one line, leaving out whichever is blank.
 */
import { toPersianNumbers } from '#/core/digits';
import { getFullName } from '#/core/getFullName';
import type { ProfileUser } from '#/core/records/UserProfile';

/** "سارا احمدی (۰۹۱۲۱۲۳۴۵۶۷)", or what is known of it. */
export function getUserDisplayName(user: ProfileUser): string {
  const name = getFullName(user);
  // Trimmed first, so that mere spaces count as no number.
  const mobile = toPersianNumbers((user.mobile ?? '').trim());
  return name && mobile ? `${name} (${mobile})` : name || mobile;
}
