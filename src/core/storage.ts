/*
 * Keeps the sign-in, player settings, counters and dismissal times in one key-value store and
 * hands them out through a single shared instance. Plain numbers and texts go straight to the
 * store, while objects pass through `getJson` and `setJson`, so absent or unreadable text comes
 * back as null. The token is stored sealed and held in memory once read, which spares later calls
 * the unsealing.
 */
import type { PlayerQuality, PlayerSpeed } from '#/core/playerOptions';
import type { AppUpdateInfo } from '#/core/records/AppUpdateInfo';
import type { AuthResult } from '#/core/records/AuthResult';
import { openStore } from '#/platform/keyValueStore';
import { seal, unseal } from '#/platform/secrets';
import { getJson, setJson } from './storedJson';

export interface PlayerConfig {
  /** 0 plays the low-quality address, 1 the high-quality one. */
  selectedQuality: PlayerQuality;
  /** In percent. */
  selectedSpeed: PlayerSpeed;
}

export const playerDefaultConfig: PlayerConfig = { selectedQuality: 1, selectedSpeed: 100 };

type SnoozedBar = 'subscriptionSticky' | 'homeTopSubscription';

/** The app's small settings and counters. Each key has its one reader and one writer here. */
export class StorageService {
  /**
   * Holds for both bars, whatever its name says.
   */
  static readonly SUBSCRIPTION_STICKY_SNOOZE_MS = 86_400_000;

  private readonly store = openStore('sorv-default-storage');
  private token = '';
  private userId: number | null = null;

  /** The token and the user's id, when both are known: a token without a user signs nobody in. */
  getToken(): [token: string, userId: number] | undefined {
    // Empty means not read yet or signed out, so without a token each call looks in the store
    // again.
    if (!this.token) {
      const sealed = this.store.getString('token');
      this.token = (sealed && unseal(sealed)) || '';
      this.userId = this.store.getNumber('userid') ?? null;
    }
    // An id of 0 counts as unknown here, just like null.
    return this.token && this.userId ? [this.token, this.userId] : undefined;
  }

  /**
   * Without a result this signs out. The token is compared with the copy in memory, which is empty
   * before the first read, so a stored token may be written once more.
   */
  setToken(result?: AuthResult) {
    if (!result) {
      this.store.remove('token');
      this.store.remove('userid');
    } else if (result.token !== this.token) {
      this.store.set('token', seal(result.token));
      this.store.set('userid', result.user.id);
    } else {
      return;
    }
    this.token = result?.token ?? '';
    this.userId = result?.user.id ?? null;
  }

  /**
   * Stored fields win because they are spread last: a stored `{"selectedSpeed":150}` still gets
   * quality 1.
   */
  getPlayerConfig = (): PlayerConfig => ({
    ...playerDefaultConfig,
    ...getJson<PlayerConfig>(this.store, 'playerConfig'),
  });
  storePlayerConfig = (config: PlayerConfig) => setJson(this.store, 'playerConfig', config);

  getLastViewedProductId = () => this.store.getString('lastViewedProductId') ?? null;
  setLastViewedProductId = (id: string) => this.store.set('lastViewedProductId', id);

  getLastShowedUpdate = () =>
    getJson<{ appUpdateId: string; date: string }>(this.store, 'lastShowedUpdate');
  setLastShowedUpdate = (appUpdateId: string, date: string) =>
    setJson(this.store, 'lastShowedUpdate', { appUpdateId, date });

  getAppUpdateObject = () => getJson<AppUpdateInfo>(this.store, 'appUpdateObject');
  /**
   * Null removes the key.
   */
  setAppUpdateObject = (notice: AppUpdateInfo | null) =>
    setJson(this.store, 'appUpdateObject', notice);

  getCurrentTheme = () => this.store.getString('theme') ?? 'light';
  setCurrentTheme = (name: string) => this.store.set('theme', name);

  /** Minutes of use. */
  getUsageTime = () => this.store.getNumber('usageTime') ?? 0;
  /**
   * Takes no value: each call adds one to what is stored.
   */
  setUsageTime = () => this.store.set('usageTime', this.getUsageTime() + 1);

  /** Videos watched to their end. */
  getWatchedVide = () => this.store.getNumber('watchedVideo') ?? 0;
  addWatchedVideo = () => this.store.set('watchedVideo', this.getWatchedVide() + 1);

  isSubscriptionStickySnoozed = (userId?: number | null) =>
    this.isSnoozed('subscriptionSticky', userId);
  setSubscriptionStickyDismissed = (userId?: number | null) =>
    this.snooze('subscriptionSticky', userId);

  isHomeTopSubscriptionSnoozed = (userId?: number | null) =>
    this.isSnoozed('homeTopSubscription', userId);
  setHomeTopSubscriptionDismissed = (userId?: number | null) =>
    this.snooze('homeTopSubscription', userId);

  private isSnoozed(bar: SnoozedBar, userId?: number | null) {
    // A bar that was never dismissed reads as 0, a moment in 1970, and so is long past its snooze.
    // The bound is strict: exactly 86,400,000 ms after the dismissal the bar may show again.
    const dismissedAt = this.store.getNumber(dismissalKey(bar, userId)) ?? 0;
    return Date.now() - dismissedAt < StorageService.SUBSCRIPTION_STICKY_SNOOZE_MS;
  }

  private snooze(bar: SnoozedBar, userId?: number | null) {
    this.store.set(dismissalKey(bar, userId), Date.now());
  }
}

/**
 * User 7 gets `subscriptionStickyDismissedAt_7`; without an id, all share the `_anonymous` key of
 * that bar.
 */
const dismissalKey = (bar: SnoozedBar, userId?: number | null) =>
  `${bar}DismissedAt_${userId ?? 'anonymous'}`;

export const storage = new StorageService();
