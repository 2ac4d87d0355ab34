import type { ComponentType } from 'react';
import { SuggestedSection } from '#/catalogue/sections/SuggestedSection';
import type { HomeCardKey } from '#/core/records/HomeCardKey';
import { CertificationSection } from './invitations/CertificationSection';
import { LeaderboardSection } from './invitations/LeaderboardSection';
import { SubscriptionHome } from './subscription/SubscriptionHome';

interface HomeSection {
  key: string;
  /** The list that the platform must offer the user for the section to show; without one it always does. */
  card?: HomeCardKey;
  /** Loads what it shows, and decides whether it shows anything. */
  Section: ComponentType;
}

const Awaited = () => null;

/** The sections of Home from top to bottom: the platform says which, never where. */
export const homeSections: readonly HomeSection[] = [
  { key: 'mostView', card: 'mostRateProductMonetary', Section: Awaited },
  { key: 'newest', card: 'newProductMonetary', Section: Awaited },
  { key: 'university', Section: Awaited },
  { key: 'mostViewEngineering', card: 'mostRateProductMonetaryEngineering', Section: Awaited },
  { key: 'subscription', Section: SubscriptionHome },
  { key: 'mostViewLanguage', card: 'mostRateProductMonetaryLanguage', Section: Awaited },
  { key: 'certification', Section: CertificationSection },
  { key: 'mostViewFree', card: 'mostRateProductFree', Section: Awaited },
  { key: 'leaderboard', Section: LeaderboardSection },
  { key: 'newestFree', card: 'newProductFree', Section: Awaited },
  { key: 'mostViewProgramming', card: 'mostRateProductMonetaryProgramming', Section: Awaited },
  { key: 'mostViewAi', card: 'mostRateProductMonetaryAi', Section: Awaited },
  { key: 'suggested', card: 'userRecommendedProducts', Section: SuggestedSection },
  { key: 'favorites', card: 'userFavoriteProducts', Section: Awaited },
  { key: 'coming', card: 'waitForPublishProduct', Section: Awaited },
  { key: 'lastViewed', card: 'userRecentViewProduct', Section: Awaited },
  { key: 'webinars', card: 'webinarProducts', Section: Awaited },
];

/** The sections for a user to whom the platform offers these lists. */
export const orderSections = (offered?: readonly string[]) =>
  homeSections.filter(({ card }) => !card || (Array.isArray(offered) && offered.includes(card)));
