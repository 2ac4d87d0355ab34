import { AppState } from 'react-native';
import { openUrl } from '#/platform/openUrl';
import { t } from '#/texts/t';
import { DOUBLE_PRESS } from './doublePress';
import { noteChange } from './requests/cacheKeys';
import { renewReplies } from './requests/renewals';

let latest = { url: '', at: 0 };

/** Hands an address to the system; for the second press of a hasty finger not once more. */
export async function openOutside(url: string): Promise<void> {
  const now = performance.now();
  if (url === latest.url && now - latest.at < DOUBLE_PRESS) return;
  latest = { url, at: now };
  renewOnReturn();
  try {
    await openUrl(url);
  } catch (cause) {
    throw new Error(t('errors.noAppForLink'), { cause });
  }
}

/** Whoever was led to the bank has perhaps paid there, however quickly they are back. */
function renewOnReturn() {
  const returns = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    returns.remove();
    noteChange();
    renewReplies();
  });
}
