import type { RequestPair } from '#/core/http/HttpService';
import { http } from '#/core/http/http';
import { path } from '#/core/http/path';
import type { HomeCardKey } from '#/core/records/HomeCardKey';
import type { ProductCard } from '#/core/records/ProductCard';

type UserScope = number | 'guest';

interface CardsQuery {
  count?: number;
  page?: number;
  category_id?: number;
}

export interface HomeCards {
  products?: ProductCard[];
  title?: string;
  /** The ids of the subjects in the list, by name. */
  categories?: Record<string, number>;
  /** Whether the user wants the section of favourites; absent means yes. */
  display_favorites?: boolean;
}

export interface Banner {
  /** The picture's address. */
  file: string;
  /** "app:" and a route of the app as JSON, or an outside address. */
  url?: string;
}

const ofUser = (userId: UserScope) => ({
  customKey: (request: RequestPair) => [request, userId],
});

/** What the platform offers a user on the home tab and in lists of its own choice. */
export const homeApi = {
  getCards: (key: HomeCardKey, params: CardsQuery = {}, userId: UserScope = 'guest') =>
    http.get<{ data: HomeCards }>({
      url: path`v1/home/cards/${key}`,
      params,
      requestCache: ofUser(userId),
    }),
  getBanners: () => http.get<{ data: Banner[] }>({ url: 'v1/banner', params: { type: 'app' } }),
  getUserOverview: (userId: UserScope = 'guest') =>
    http.get<{ data: { slider_order?: HomeCardKey[] } }>({
      url: 'v1/user/overview',
      requestCache: ofUser(userId),
    }),
};
