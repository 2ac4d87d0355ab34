/*
 * Holds the sections of Home in one fixed table and filters that table by the lists offered to the
 * user. Because the filter walks the table and not the offer, the order of the offer has no
 * effect, names without a row are ignored and a name given twice still yields one section.
 * Offering userFavoriteProducts and then newProductMonetary gives newest, university,
 * subscription, certification, leaderboard, favorites. An offer that is not an array counts as
 * empty, which leaves the four rows without a card.
 */
import type { ComponentType } from 'react';
import { MostViewSection } from '#/catalogue/sections/MostViewSection';
import { SuggestedSection } from '#/catalogue/sections/SuggestedSection';
import type { HomeCardKey } from '#/core/records/HomeCardKey';
import { CertificationSection } from './invitations/CertificationSection';
import { LeaderboardSection } from './invitations/LeaderboardSection';
import { ComingSection } from './sections/ComingSection';
import { FavoritesSection } from './sections/FavoritesSection';
import { LastViewedSection } from './sections/LastViewedSection';
import { MostViewSectionAi } from './sections/MostViewSectionAi';
import { MostViewSectionEngineering } from './sections/MostViewSectionEngineering';
import { MostViewSectionFree } from './sections/MostViewSectionFree';
import { MostViewSectionLanguage } from './sections/MostViewSectionLanguage';
import { MostViewSectionProgramming } from './sections/MostViewSectionProgramming';
import { NewestSection } from './sections/NewestSection';
import { NewestSectionFree } from './sections/NewestSectionFree';
import { UniversityMajorsSection } from './sections/UniversityMajorsSection';
import { WebinarsSection } from './sections/WebinarsSection';
import { SubscriptionHome } from './subscription/SubscriptionHome';

/**
 * One row of the table. To move a section, move its row; to make it depend on the offer, give it a
 * card. A row without a card passes the filter before the offer is looked at, so it shows even
 * when the offer is undefined.
 */
export interface HomeSection {
  /**
   * Names the section itself and is not compared with the offer; that is the part of card. The two
   * differ: the row newest waits for newProductMonetary. The tests identify sections by this key,
   * so it has to stay distinct.
   */
  key: string;
  /** The list that the platform must offer the user for the section to show; without one it always does. */
  card?: HomeCardKey;
  /** Loads what it shows, and decides whether it shows anything. */
  Section: ComponentType;
}

/** The sections of Home from top to bottom: the platform says which, never where. */
export const homeSections: readonly HomeSection[] = [
  { key: 'mostView', card: 'mostRateProductMonetary', Section: MostViewSection },
  { key: 'newest', card: 'newProductMonetary', Section: NewestSection },
  { key: 'university', Section: UniversityMajorsSection },
  {
    key: 'mostViewEngineering',
    card: 'mostRateProductMonetaryEngineering',
    Section: MostViewSectionEngineering,
  },
  { key: 'subscription', Section: SubscriptionHome },
  {
    key: 'mostViewLanguage',
    card: 'mostRateProductMonetaryLanguage',
    Section: MostViewSectionLanguage,
  },
  { key: 'certification', Section: CertificationSection },
  { key: 'mostViewFree', card: 'mostRateProductFree', Section: MostViewSectionFree },
  { key: 'leaderboard', Section: LeaderboardSection },
  { key: 'newestFree', card: 'newProductFree', Section: NewestSectionFree },
  {
    key: 'mostViewProgramming',
    card: 'mostRateProductMonetaryProgramming',
    Section: MostViewSectionProgramming,
  },
  { key: 'mostViewAi', card: 'mostRateProductMonetaryAi', Section: MostViewSectionAi },
  { key: 'suggested', card: 'userRecommendedProducts', Section: SuggestedSection },
  { key: 'favorites', card: 'userFavoriteProducts', Section: FavoritesSection },
  { key: 'coming', card: 'waitForPublishProduct', Section: ComingSection },
  { key: 'lastViewed', card: 'userRecentViewProduct', Section: LastViewedSection },
  { key: 'webinars', card: 'webinarProducts', Section: WebinarsSection },
];

/** The sections for a user to whom the platform offers these lists. */
export const orderSections = (offered?: readonly string[]) =>
  homeSections.filter(({ card }) => !card || (Array.isArray(offered) && offered.includes(card)));
